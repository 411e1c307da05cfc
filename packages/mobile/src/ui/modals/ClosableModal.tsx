import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ModalCloseIcon } from './ModalCloseIcon';

const styles = StyleSheet.create({ closeIcon: { top: 50, borderWidth: 0 } });

type ClosableModalProps = { onClose: () => void; children?: ReactNode };

/** The frame of a full-height sheet: its close icon stays clear of the status bar. */
export const ClosableModal = ({ onClose, children }: ClosableModalProps) => (
  <>
    <ModalCloseIcon onPress={onClose} style={styles.closeIcon} />
    {children}
  </>
);
