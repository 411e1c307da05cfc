import { Modal, type ModalProps } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** A window over the whole app, shown as long as its screen is in front. */
export const ScreenWindow = (props: ModalProps) => (useIsInFront() ? <Modal {...props} /> : null);
