import { ACTIVE_LABEL, LABEL_ANIMATION_MS, RESTING_LABEL } from './inputMetrics';

const transition = {
  transitionProperty: 'font-size, padding-top',
  transitionDuration: `${LABEL_ANIMATION_MS}ms`,
};

/** Browsers animate the label with a CSS transition. */
export const useLabelAnimation = (isActive: boolean, scale: number) => {
  const { fontSize, paddingTop } = isActive ? ACTIVE_LABEL : RESTING_LABEL;
  return { fontSize, paddingTop: paddingTop * scale, ...transition };
};
