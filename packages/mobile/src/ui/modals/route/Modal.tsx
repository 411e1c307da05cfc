import { ModalLayout, type ModalLayoutProps } from '../ModalLayout';
import { ModalContainerWithBackdrop } from './ModalContainerWithBackdrop';

type ModalProps = ModalLayoutProps & { onClose?: () => void };

/** The standard dialog as a route of the navigator. It has no `isOpen`: it is open while its route is. */
export const Modal = ({ onClose, ...layout }: ModalProps) => (
  <ModalContainerWithBackdrop onClose={onClose} label={layout.title}>
    <ModalLayout {...layout} />
  </ModalContainerWithBackdrop>
);
