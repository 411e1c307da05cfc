import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { NativeModal } from '@/ui/modals/NativeModal';

type PickerSheetProps = { label: string; onClose: () => void; children: ReactNode };

const t = translate('components.modal');

const styles = StyleSheet.create({
  modalViewTop: { flex: 1 },
  modalViewBottom: { height: 215, justifyContent: 'center', backgroundColor: '#D0D4DB' },
});

/** Shows a picker wheel in the place of the keyboard, as iOS does. A press above the sheet closes it. */
export const PickerSheet = ({ label, onClose, children }: PickerSheetProps) => (
  <NativeModal
    transparent
    animationType="slide"
    supportedOrientations={['portrait', 'landscape']}
    aria-label={label}
    onRequestClose={onClose}
  >
    {/* VoiceOver ignores the label of a modal. This invisible view says it first. */}
    <View accessible aria-label={label} style={StyleSheet.absoluteFill} />
    <Press role="button" aria-label={t('.close')} onPress={onClose} style={styles.modalViewTop} />
    <View style={styles.modalViewBottom}>{children}</View>
  </NativeModal>
);
