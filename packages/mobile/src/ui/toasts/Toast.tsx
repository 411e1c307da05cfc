import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { BORDER_RADIUS } from '@/ui/alerts/alertStyles';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { isAnyDialogShown, subscribeToDialogs } from '@/ui/modals/dialogQueue';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { TOAST_FADE_DURATION_MS, TOAST_NOTICED_AFTER_MS, TOAST_SHOWN_DURATION_MS } from './toastTimes';
import type { ToastRecord } from './useToast';

export type ToastWithId = ToastRecord & { id: string };

type ToastProps = { toast: ToastWithId; onRemove: (id: string) => void };

type Phase = 'waiting' | 'new' | 'noticed' | 'leaving';

const styles = StyleSheet.create({
  frame: { marginTop: 10, borderRadius: BORDER_RADIUS, backgroundColor: colors.background },
  // Dialogs that are routes lie below the toasts, which would cover their buttons.
  hidden: { display: 'none' },
});

/**
 * Fades in after its delay, fades out five seconds later, then calls `onRemove`. Dialogs cover toasts: if one opens
 * before the customer has noticed the toast, it waits, and then stays for its full time. Otherwise it does not come back:
 * the customer may have opened the dialog to repeat a failed change, and the old error would look like a new one.
 */
export function Toast({ toast: { id, delay = 0, ...alert }, onRemove }: ToastProps) {
  const isCovered = useSyncExternalStore(subscribeToDialogs, isAnyDialogShown);
  const [phase, setPhase] = useState<Phase>('waiting');
  const opacity = useTimingAnimation(phase === 'new' || phase === 'noticed' ? 1 : 0, {
    from: 0,
    duration: TOAST_FADE_DURATION_MS,
  });

  useEffect(() => {
    if (isCovered) {
      if (phase === 'noticed' || phase === 'leaving') onRemove(id);
      return;
    }
    const next = {
      waiting: { after: delay, step: () => setPhase('new') },
      new: { after: TOAST_NOTICED_AFTER_MS, step: () => setPhase('noticed') },
      noticed: {
        after: TOAST_SHOWN_DURATION_MS - TOAST_NOTICED_AFTER_MS,
        step: () => setPhase('leaving'),
      },
      leaving: { after: TOAST_FADE_DURATION_MS, step: () => onRemove(id) },
    }[phase];
    const timer = setTimeout(next.step, next.after);
    return () => clearTimeout(timer);
  }, [phase, isCovered, delay, id, onRemove]);

  return (
    <Animated.View style={[styles.frame, boxShadow.normal, { opacity }, isCovered && styles.hidden]}>
      <Alert {...alert} isClosable onClose={() => setPhase('leaving')} />
    </Animated.View>
  );
}
