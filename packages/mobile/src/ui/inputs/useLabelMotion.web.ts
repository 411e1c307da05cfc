import { ACTIVE_LABEL, LABEL_MOTION_MS, RESTING_LABEL } from './labelMotion';

const transition = {
  transitionProperty: 'font-size, padding-top',
  transitionDuration: `${LABEL_MOTION_MS}ms`,
};

/** The browser moves the label by itself. */
export const useLabelMotion = (isActive: boolean) => ({
  ...(isActive ? ACTIVE_LABEL : RESTING_LABEL),
  ...transition,
});
