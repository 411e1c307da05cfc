import { memo, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { NOOP } from '@/core/config/noop';
import { ModalSheet } from './ModalSheet';
import { NativeModal } from './NativeModal';

type ModalContainerWithBackdropProps = {
  open?: boolean;
  onClosed?: () => void;
  options?: { closable: boolean };
  /** The name of the dialog for screen readers. */
  label?: string;
  children?: ReactNode;
};

/** The sheet of a dialog, in a native modal above the backdrop. */
export const ModalContainerWithBackdrop = memo(function ModalContainerWithBackdrop({
  open = false,
  onClosed = NOOP,
  options = { closable: false },
  label,
  children,
}: ModalContainerWithBackdropProps) {
  return (
    <NativeModal
      isOpen={open}
      hasBackdrop
      transparent
      // In browsers, the customer could still press the page while the modal slides in.
      animationType={Platform.OS === 'web' ? 'fade' : 'slide'}
      accessible
      role="alert"
      aria-label={label}
    >
      <ModalSheet onClose={options.closable ? onClosed : undefined}>{children}</ModalSheet>
    </NativeModal>
  );
});
