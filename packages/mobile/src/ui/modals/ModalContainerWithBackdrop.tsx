import { memo, type ReactNode } from 'react';
import { KeyboardAvoidingView, Modal as NativeModal, Platform } from 'react-native';
import { NOOP } from '@/data/config/noop';
import { ModalSheet } from './ModalSheet';
import { modalStyles } from './modalStyles';
import { useBackdrop } from './useBackdrop';
import { useIsScreenFocused } from './useIsScreenFocused';
import { useWaitForPreviousModal } from './useWaitForPreviousModal';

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
  const isShown = useWaitForPreviousModal(useIsScreenFocused() && open);
  useBackdrop(isShown);
  if (!isShown) return null;
  return (
    <NativeModal
      visible
      transparent
      // In browsers, a window that slides in leaves the page uncovered meanwhile, within reach of the next tap.
      animationType={Platform.OS === 'web' ? 'fade' : 'slide'}
      accessible
      role="alert"
      aria-label={label}
    >
      <KeyboardAvoidingView style={modalStyles.container} behavior="padding">
        <ModalSheet onClose={options.closable ? onClosed : undefined}>{children}</ModalSheet>
      </KeyboardAvoidingView>
    </NativeModal>
  );
});
