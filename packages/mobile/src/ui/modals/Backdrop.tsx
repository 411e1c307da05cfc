import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { isBackdropShown, reopenLostDialog, subscribeToDialogs } from './dialogQueue';

export const ANIMATION_DURATION = 300;
const BACKDROP_OPACITY = 0.5;

const t = translate('base');

const styles = StyleSheet.create({ dimming: { flex: 1, backgroundColor: colors.ink100 } });

/** Dims the whole app behind the visible dialog. The app contains it once. */
export function Backdrop() {
  const isActive = useSyncExternalStore(subscribeToDialogs, isBackdropShown);
  const [isShown, setIsShown] = useState(isActive);
  const opacity = useTimingAnimation(isActive ? BACKDROP_OPACITY : 0, {
    from: 0,
    duration: ANIMATION_DURATION,
  });

  useEffect(() => {
    if (isActive) {
      setIsShown(true);
      return;
    }
    const hideTimer = setTimeout(() => setIsShown(false), ANIMATION_DURATION);
    return () => clearTimeout(hideTimer);
  }, [isActive]);

  if (!isShown) return null;
  return (
    <Press
      role="button"
      aria-label={t('.close')}
      style={StyleSheet.absoluteFill}
      // A visible dialog would cover the backdrop. If one is open, iOS has not shown it.
      onPress={reopenLostDialog}
    >
      <Animated.View style={[styles.dimming, { opacity }]} />
    </Press>
  );
}
