import { ModalContainerWithBackdrop } from './ModalContainerWithBackdrop';
import { ModalLayout, type ModalLayoutProps } from './ModalLayout';

type ModalProps = ModalLayoutProps & {
  isOpen?: boolean;
  /** Without it, only the buttons of the dialog close it. */
  onClose?: () => void;
};

/** The standard dialog, shown while its screen says so. */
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
