import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { useFocusTrap } from './keyboard';
import { ModalCloseIcon } from './ModalCloseIcon';

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.background },
  closeIcon: { top: 50, borderWidth: 0 },
});

type ClosableModalProps = {
  onClose: () => void;
  /** The name of the dialog for screen readers. */
  label: string;
  children?: ReactNode;
};

/** A full-height sheet that is a route, with a close icon below the status bar. */
export const ClosableModal = ({ onClose, label, children }: ClosableModalProps) => (
  <View
    ref={useFocusTrap()}
    role="dialog"
    aria-modal
    aria-label={label}
    // TalkBack would read the label before the title, which says the same.
    importantForAccessibility="no"
    style={styles.sheet}
  >
    <ModalCloseIcon onPress={onClose} style={styles.closeIcon} />
    {children}
  </View>
);
