import { memo, type ReactNode } from 'react';
import { KeyboardAvoidingView, Modal as NativeModal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isIOS } from '@/data/config/device';
import { NOOP } from '@/data/config/noop';
import { cs } from '@/ui/tokens/styles';
import { ModalSheet } from './ModalSheet';
import { modalStyles } from './modalStyles';
import { useBackdrop } from './useBackdrop';

type ModalContainerWithBackdropProps = {
  open?: boolean;
  onClosed?: () => void;
  options?: { closable: boolean };
  /** What a screen reader calls the dialog. */
  label?: string;
  children?: ReactNode;
};

/** A sheet in a window of its own, over the dimmed app. */
export const ModalContainerWithBackdrop = memo(function ModalContainerWithBackdrop({
  open = false,
  onClosed = NOOP,
  options = { closable: false },
  label,
  children,
}: ModalContainerWithBackdropProps) {
  useBackdrop(open);
  if (!open) return null;
  return (
    <NativeModal visible transparent animationType="slide" accessible role="alert" aria-label={label}>
      {/* On Android, gestures end at the border of a window: each needs a root of its own. */}
      <GestureHandlerRootView style={cs.container}>
        <KeyboardAvoidingView style={modalStyles.container} behavior={isIOS() ? 'padding' : undefined}>
          <ModalSheet onClose={options.closable ? onClosed : undefined}>{children}</ModalSheet>
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </NativeModal>
  );
});
