import { Platform } from 'react-native';
import { ModalContainerWithBackdrop } from './ModalContainerWithBackdrop';
import { ModalLayout, type ModalLayoutProps } from './ModalLayout';
import { NativeModal } from './NativeModal';

type ModalProps = ModalLayoutProps & {
  isOpen?: boolean;
  /** Without it, the customer can close the dialog only with its buttons. */
  onClose?: () => void;
};

/** The standard dialog, shown while `isOpen` is true. */
export const Modal = ({ isOpen = false, onClose, ...layout }: ModalProps) => (
  <NativeModal
    isOpen={isOpen}
    hasBackdrop
    transparent
    // In browsers, the customer could still press the page while the modal slides in.
    animationType={Platform.OS === 'web' ? 'fade' : 'slide'}
    accessible
    role="alert"
    aria-label={layout.title}
  >
    <ModalContainerWithBackdrop onClose={onClose}>
      <ModalLayout {...layout} />
    </ModalContainerWithBackdrop>
  </NativeModal>
);
