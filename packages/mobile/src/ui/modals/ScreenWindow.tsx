import { Modal, type ModalProps } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** A native modal that is hidden while another screen has the focus. */
export const ScreenWindow = (props: ModalProps) => (useIsInFront() ? <Modal {...props} /> : null);
