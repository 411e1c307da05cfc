import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { memo, useState } from 'react';
import { Platform } from 'react-native';
import { PickerField } from '../PickerField';
import { DateTimePickerSheet } from './DateTimePickerSheet';
import {
  type DateTimePickerInputProps,
  formatPickedValue,
  readPickedValue,
  toPickerDate,
} from './dateTimeValue';
import { getPickerSettings } from './pickerSettings';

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
