import type { AndroidNativeProps, IOSNativeProps } from '@react-native-community/datetimepicker';
import { getCurrentTimezone } from '@tolvik/common/country';
import type { DateTimePickerInputProps } from './dateTimeValue';

type MinuteInterval = IOSNativeProps['minuteInterval'];
export type PickerSettings = Pick<
  AndroidNativeProps,
  'mode' | 'is24Hour' | 'minimumDate' | 'maximumDate' | 'minuteInterval' | 'timeZoneName' | 'value'
>;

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
  // A phone abroad would else show, and give back, the day before or after.
  timeZoneName: getCurrentTimezone(),
});
