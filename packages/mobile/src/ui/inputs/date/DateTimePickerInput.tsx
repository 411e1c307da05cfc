import DateTimePicker, {
  DateTimePickerAndroid,
  type IOSNativeProps,
} from '@react-native-community/datetimepicker';
import { getCurrentTimezone } from '@tolvik/common/country';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { memo, useState } from 'react';
import { Platform } from 'react-native';
import { PickerField } from '../PickerField';
import { PickerSheet } from '../PickerSheet';
import {
  type DateTimePickerInputProps,
  formatPickedValue,
  readPickedValue,
  toPickerDate,
} from './dateTimeValue';

const t = translate('components.datetimepicker');

/** British English, for the 24-hour clock. */
const LOCALES = { fr: 'fr', en: 'en-GB' };

const getPickerSettings = ({
  mode = 'date',
  minimumDate,
  maximumDate,
  minuteInterval,
}: DateTimePickerInputProps) => ({
  mode,
  is24Hour: true,
  minimumDate: minimumDate?.toDate(),
  maximumDate: maximumDate?.toDate(),
  minuteInterval: minuteInterval as IOSNativeProps['minuteInterval'],
  // Otherwise a phone in another time zone could show and return the previous or next day.
  timeZoneName: getCurrentTimezone(),
});

type DateTimePickerSheetProps = {
  settings: ReturnType<typeof getPickerSettings> & { value: Date };
  placeholder?: string;
  onPick: (picked: Date) => void;
  onClose: () => void;
};

const DateTimePickerSheet = ({ settings, placeholder, onPick, onClose }: DateTimePickerSheetProps) => (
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

/** Opens the picker of the system: a sheet on iOS, a dialog on Android. */
export const DateTimePickerInput = memo(function DateTimePickerInput(props: DateTimePickerInputProps) {
  const { mode = 'date', value, onChange, minimumDate, onPress, accessibilityLabel } = props;
  const { name, placeholder, error, hasMargin } = props;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const start = minimumDate ?? localDateTime();

  const pick = (picked: Date) => onChange(readPickedValue(mode, picked));
  const settings = { ...getPickerSettings(props), value: toPickerDate(mode, value ?? start) };

  const press = () => {
    onPress?.();
    if (Platform.OS === 'android')
      DateTimePickerAndroid.open({ ...settings, onValueChange: (_event, picked) => pick(picked) });
    else setIsSheetOpen(!isSheetOpen);
  };

  const text = formatPickedValue(mode, value);
  return (
    <>
      <PickerField
        label={accessibilityLabel ?? placeholder}
        name={name}
        placeholder={placeholder}
        error={error}
        hasMargin={hasMargin}
        value={text}
        onPress={press}
      />
      {isSheetOpen ? (
        <DateTimePickerSheet
          settings={settings}
          placeholder={placeholder}
          onPick={pick}
          onClose={() => setIsSheetOpen(false)}
        />
      ) : null}
    </>
  );
});
