import DateTimePicker from '@react-native-community/datetimepicker';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import type { PickerSettings } from './pickerSettings';

type DateTimePickerSheetProps = {
  settings: PickerSettings;
  placeholder?: string;
  onPick: (picked: Date) => void;
  onClose: () => void;
};

const t = translate('components.datetimepicker');

/** The English of the United Kingdom has the clock of 24 hours. */
const LOCALES = { fr: 'fr', en: 'en-GB' };

const styles = StyleSheet.create({
  modalViewTop: { flex: 1 },
  modalViewBottom: { height: 215, justifyContent: 'center', backgroundColor: '#D0D4DB' },
});

export const DateTimePickerSheet = ({ settings, placeholder, onPick, onClose }: DateTimePickerSheetProps) => (
  <Modal
    transparent
    animationType="slide"
    supportedOrientations={['portrait', 'landscape']}
    aria-label={t(`.${settings.mode}_modal`)}
    onRequestClose={onClose}
  >
    <Pressable
      role="button"
      aria-label={t('components.modal.close')}
      onPress={onClose}
      style={styles.modalViewTop}
    />
    <View style={styles.modalViewBottom}>
      <DateTimePicker
        {...settings}
        display="spinner"
        themeVariant="light"
        locale={LOCALES[getI18nLocale()]}
        accessibilityHint={`${placeholder ?? ''} picker`}
        onValueChange={(_event, picked) => onPick(picked)}
      />
    </View>
  </Modal>
);
