import { colors } from '@/ui/tokens/colors';
import { gradientValues } from '@/ui/tokens/gradients';
import { AVAILABLE_PRO_COLOR } from '../shared/appointment/AvailableProIcon';

type HourState = {
  isPrimary: boolean;
  isSecondary: boolean;
  /** The booking that is being changed takes place then. */
  isPreviousPrimary: boolean;
  /** Somebody whom the customer wants is free, or close by. */
  hasPro: boolean;
};

const { default: gradient, gradient50 } = gradientValues.colors;

/** The fill shows whole behind a chosen time, and else as a frame. */
export const getHourAppearance = ({ isPrimary, isSecondary, isPreviousPrimary, hasPro }: HourState) => {
  if (isPrimary) return { fill: gradient, isFilled: true };
  if (isPreviousPrimary) return { fill: gradient50, isFilled: true };
  if (isSecondary) return { fill: gradient, isFilled: false };
  return { fill: hasPro ? AVAILABLE_PRO_COLOR : colors.white100, isFilled: false };
};
