import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ModalCloseIcon } from './ModalCloseIcon';

const styles = StyleSheet.create({ closeIcon: { top: 50, borderWidth: 0 } });

type ClosableModalProps = { onClose: () => void; children?: ReactNode };

/** Adds a close icon to a full-height sheet, below the status bar. */
export const ClosableModal = ({ onClose, children }: ClosableModalProps) => (
  <>
    <ModalCloseIcon onPress={onClose} style={styles.closeIcon} />
    {children}
  </>
);
