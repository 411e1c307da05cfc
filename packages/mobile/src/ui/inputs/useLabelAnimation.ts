import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { ACTIVE_LABEL, LABEL_ANIMATION_MS, RESTING_LABEL } from './inputMetrics';

/**
 * Animates the label of a field between the place of the text and the line above the text. `scale` is how much the phone
 * enlarges the label.
 */
export const useLabelAnimation = (isActive: boolean, scale: number) => {
  const progress = useTimingAnimation(isActive ? 1 : 0, {
    from: 0,
    duration: LABEL_ANIMATION_MS,
    changesLayout: true,
  });
  const interpolate = (resting: number, active: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [resting, active] });
  return {
    fontSize: interpolate(RESTING_LABEL.fontSize, ACTIVE_LABEL.fontSize),
    paddingTop: interpolate(RESTING_LABEL.paddingTop * scale, ACTIVE_LABEL.paddingTop * scale),
  };
};
