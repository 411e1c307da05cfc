import { ACTIVE_LABEL, LABEL_ANIMATION_MS, RESTING_LABEL } from './labelAnimation';

const transition = {
  transitionProperty: 'font-size, padding-top',
  transitionDuration: `${LABEL_ANIMATION_MS}ms`,
};

/** Browsers animate the label with a CSS transition. */
export const useLabelAnimation = (isActive: boolean) => ({
  ...(isActive ? ACTIVE_LABEL : RESTING_LABEL),
  ...transition,
});
