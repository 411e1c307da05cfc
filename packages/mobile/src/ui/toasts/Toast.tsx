import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Alert } from '@/ui/alerts/Alert';
import { BORDER_RADIUS } from '@/ui/alerts/alertStyles';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { TOAST_SHOWN_DURATION_MS } from './toastTimes';
import type { ToastRecord } from './useToast';

export type ToastWithId = ToastRecord & { id: string };

type ToastProps = { toast: ToastWithId; onRemove: (id: string) => void };

const styles = StyleSheet.create({
  frame: { marginTop: 10, borderRadius: BORDER_RADIUS, backgroundColor: colors.background },
});

/** Fades in after its delay and out again five seconds later, then asks to be removed. */
export function Toast({ toast: { id, delay = 0, ...alert }, onRemove }: ToastProps) {
  const opacity = useSharedValue(0);
  const fadingStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const fadeOut = useCallback(() => {
    opacity.value = withTiming(0, undefined, () => {
      'worklet';
      scheduleOnRN(onRemove, id);
    });
  }, [id, onRemove, opacity]);

  useEffect(() => {
    let shownTimer: ReturnType<typeof setTimeout>;
    const delayTimer = setTimeout(() => {
      opacity.value = withTiming(1);
      shownTimer = setTimeout(fadeOut, TOAST_SHOWN_DURATION_MS);
    }, delay);
    return () => {
      clearTimeout(delayTimer);
      clearTimeout(shownTimer);
    };
  }, [delay, fadeOut, opacity]);

  return (
    <Animated.View style={[styles.frame, boxShadow.normal, fadingStyle]}>
      <Alert {...alert} isClosable onClose={fadeOut} />
    </Animated.View>
  );
}
