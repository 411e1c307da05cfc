import { colors } from '@/ui/tokens/colors';
import { gradientValues } from '@/ui/tokens/gradients';
import { AVAILABLE_PRO_COLOR } from '../shared/appointment/AvailableProIcon';

type HourState = {
  isPrimary: boolean;
  isSecondary: boolean;
  /** The current time of the booking that is being changed. */
  isPreviousPrimary: boolean;
  /** A wanted pro is available or nearby. */
  hasPro: boolean;
};

const { default: gradient, gradient50 } = gradientValues.colors;

/** If `isFilled` is true, `fill` colours the whole cell, otherwise only its frame. */
export const getHourAppearance = ({ isPrimary, isSecondary, isPreviousPrimary, hasPro }: HourState) => {
  if (isPrimary) return { fill: gradient, isFilled: true };
  if (isPreviousPrimary) return { fill: gradient50, isFilled: true };
  if (isSecondary) return { fill: gradient, isFilled: false };
  return { fill: hasPro ? AVAILABLE_PRO_COLOR : colors.white100, isFilled: false };
};
