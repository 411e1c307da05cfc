import { ModalContainerWithBackdrop } from './ModalContainerWithBackdrop';
import { ModalLayout, type ModalLayoutProps } from './ModalLayout';

type ModalProps = ModalLayoutProps & {
  isOpen?: boolean;
  /** Without it, the customer can close the dialog only with its buttons. */
  onClose?: () => void;
};

/** The standard dialog, shown while `isOpen` is true. */
export const Modal = ({ isOpen, onClose, ...layout }: ModalProps) => (
  <ModalContainerWithBackdrop
    open={isOpen}
    onClosed={onClose}
    options={{ closable: Boolean(onClose) }}
    label={layout.title}
  >
    <ModalLayout {...layout} />
  </ModalContainerWithBackdrop>
);
