import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Press } from '@/ui/buttons/Press';
import { useBackdropContext } from './BackdropProvider';
import { modalStyles } from './modalStyles';

export const ANIMATION_DURATION = 300;
const DIMMED = 0.5;

const t = translate('base');

/** The app's one dimming layer, under the dialogs and over everything else. */
export function Backdrop() {
  const { activeCount, setActiveCount } = useBackdropContext();
  const isActive = activeCount > 0;
  const [isShown, setIsShown] = useState(isActive);
  const opacity = useSharedValue(0);
  const fadingStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));

  useEffect(() => {
    opacity.value = withTiming(isActive ? DIMMED : 0, { duration: ANIMATION_DURATION });
    if (isActive) {
      setIsShown(true);
      return;
    }
    const hideTimer = setTimeout(() => setIsShown(false), ANIMATION_DURATION);
    return () => clearTimeout(hideTimer);
  }, [isActive, opacity]);

  if (!isShown) return null;
  return (
    <Press
      role="button"
      aria-label={t('.close')}
      style={StyleSheet.absoluteFill}
      onPress={() => setActiveCount((count) => count - 1)}
    >
      <Animated.View style={[modalStyles.backdrop, fadingStyle]} />
    </Press>
  );
}
