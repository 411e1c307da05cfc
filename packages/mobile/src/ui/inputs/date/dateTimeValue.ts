import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import { type DateTime, type DateTimeInput, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { InputProps } from '../Input';

type PickerMode = 'date' | 'time';

export type DateTimePickerInputProps = Pick<InputProps, 'name' | 'placeholder' | 'error' | 'hasMargin'> & {
  mode?: PickerMode;
  value?: DateTime;
  onChange: (value: DateTime) => void;
  /** Also the value with which the picker opens if there is no `value`. */
  minimumDate?: DateTime;
  maximumDate?: DateTime;
  minuteInterval?: number;
  accessibilityLabel?: string;
  /** Called before the picker opens or closes. */
  onPress?: () => void;
};

export const formatPickedValue = (mode: PickerMode, value?: DateTime) => {
  if (!value) return undefined;
  return mode === 'date' ? formatDate(value, FORMATS.DATE.DEFAULT_SHORT) : formatStandardTime(value);
};

/** For a date, returns the start of the day in the time zone of the country. */
export const readPickedValue = (mode: PickerMode, picked: DateTimeInput) => {
  const value = localDateTime(picked);
  return mode === 'date' ? value.startOf('day') : value;
};

/**
 * Passes a date to the picker as noon of the day. For past years, the phone may have other summer time rules than we
 * do: an hour's difference must not change the day.
 */
export const toPickerDate = (mode: PickerMode, value: DateTime) =>
  (mode === 'date' ? value.set({ hour: 12 }) : value).toDate();
