import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { memo, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Input } from '../Input';
import { DateTimePickerSheet } from './DateTimePickerSheet';
import {
  type DateTimePickerInputProps,
  formatPickedValue,
  readPickedValue,
  toPickerDate,
} from './dateTimeValue';
import { getPickerSettings } from './pickerSettings';

const styles = StyleSheet.create({
  // The text entry inside never gains the focus, so no keyboard opens.
  viewContainer: { alignSelf: 'stretch', pointerEvents: 'none' },
});

/** Opens the picker of the system: a sheet on iOS, a dialog on Android. */
export const DateTimePickerInput = memo(function DateTimePickerInput(props: DateTimePickerInputProps) {
  const { mode = 'date', value, onChange, minimumDate, onPress, accessibilityLabel } = props;
  const { name, placeholder, error, hasMargin } = props;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const start = minimumDate ?? localDateTime();

  // The sheet shows a day from the first moment on, so that day is the customer's choice until they turn it.
  useEffect(() => {
    if (isSheetOpen && !value) onChange(start);
  });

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
      <Press
        role="button"
        aria-label={accessibilityLabel ?? placeholder}
        aria-valuetext={text}
        onPress={press}
      >
        <View style={styles.viewContainer}>
          <Input name={name} placeholder={placeholder} error={error} hasMargin={hasMargin} value={text} />
        </View>
      </Press>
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
