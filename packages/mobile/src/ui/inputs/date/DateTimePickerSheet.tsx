import DateTimePicker from '@react-native-community/datetimepicker';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { PickerSheet } from '../PickerSheet';
import type { PickerSettings } from './pickerSettings';

type DateTimePickerSheetProps = {
  settings: PickerSettings;
  placeholder?: string;
  onPick: (picked: Date) => void;
  onClose: () => void;
};

const t = translate('components.datetimepicker');

/** British English, for the 24-hour clock. */
const LOCALES = { fr: 'fr', en: 'en-GB' };

export const DateTimePickerSheet = ({ settings, placeholder, onPick, onClose }: DateTimePickerSheetProps) => (
  <PickerSheet label={t(`.${settings.mode}_modal`)} onClose={onClose}>
    <DateTimePicker
      {...settings}
      display="spinner"
      themeVariant="light"
      locale={LOCALES[getI18nLocale()]}
      accessibilityHint={`${placeholder ?? ''} picker`}
      onValueChange={(_event, picked) => onPick(picked)}
    />
  </PickerSheet>
);
