import { Modal, type ModalProps } from 'react-native';
import { useIsScreenFocused } from './useIsScreenFocused';

/** A native modal that is hidden while another screen has the focus. */
export const FocusedScreenModal = (props: ModalProps) => (useIsScreenFocused() ? <Modal {...props} /> : null);
