import type { IOSNativeProps } from '@react-native-community/datetimepicker';
import { getCurrentTimezone } from '@tolvik/common/country';
import type { DateTimePickerInputProps } from './dateTimeValue';

type MinuteInterval = IOSNativeProps['minuteInterval'];

export const getPickerSettings = ({
  mode = 'date',
  minimumDate,
  maximumDate,
  minuteInterval,
}: DateTimePickerInputProps) => ({
  mode,
  is24Hour: true,
  minimumDate: minimumDate?.toDate(),
  maximumDate: maximumDate?.toDate(),
  minuteInterval: minuteInterval as MinuteInterval,
  // Otherwise a phone in another time zone could show and return the previous or next day.
  timeZoneName: getCurrentTimezone(),
});

export type PickerSettings = ReturnType<typeof getPickerSettings> & { value: Date };
