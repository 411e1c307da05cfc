import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { BORDER_RADIUS } from '@/ui/alerts/alertStyles';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { isAnyDialogShown, subscribeToDialogs } from '@/ui/modals/dialogQueue';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import type { ToastRecord } from './useToast';

export const TOAST_SHOWN_DURATION_MS = 5000;
/** The duration of the fade-in, and of the fade-out. */
export const TOAST_FADE_DURATION_MS = 300;

export type ToastWithId = ToastRecord & { id: string };

type ToastProps = { toast: ToastWithId; onRemove: (id: string) => void };

const styles = StyleSheet.create({
  frame: { marginTop: 10, borderRadius: BORDER_RADIUS, backgroundColor: colors.background },
  // Dialogs that are routes lie below the toasts, which would cover their buttons.
  hidden: { display: 'none' },
});

/** Fades in after its delay, and out five seconds later. While a dialog covers it, it waits, and then has its full time. */
export function Toast({ toast: { id, delay = 0, ...alert }, onRemove }: ToastProps) {
  const isCovered = useSyncExternalStore(subscribeToDialogs, isAnyDialogShown);
  const [isVisible, setIsVisible] = useState(false);
  const opacity = useTimingAnimation(isVisible ? 1 : 0, { from: 0, duration: TOAST_FADE_DURATION_MS });

  useEffect(() => {
    if (isCovered) return;
    const fadeOutAfter = delay + TOAST_SHOWN_DURATION_MS;
    const timers = [
      setTimeout(() => setIsVisible(true), delay),
      setTimeout(() => setIsVisible(false), fadeOutAfter),
      setTimeout(() => onRemove(id), fadeOutAfter + TOAST_FADE_DURATION_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isCovered, delay, id, onRemove]);

  return (
    <Animated.View style={[styles.frame, boxShadow.normal, { opacity }, isCovered && styles.hidden]}>
      <Alert {...alert} isClosable onClose={() => onRemove(id)} />
    </Animated.View>
  );
}
