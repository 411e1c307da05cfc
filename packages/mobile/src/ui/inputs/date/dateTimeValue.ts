import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import { type DateTime, type DateTimeInput, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { InputProps } from '../Input';

type PickerMode = 'date' | 'time';

export type DateTimePickerInputProps = Pick<InputProps, 'name' | 'placeholder' | 'error' | 'hasMargin'> & {
  mode?: PickerMode;
  value?: DateTime;
  onChange: (value: DateTime) => void;
  /** Also where the picker starts while there is no value. */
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

/** A date is the start of its day on the clock of the country. */
export const readPickedValue = (mode: PickerMode, picked: DateTimeInput) => {
  const value = localDateTime(picked);
  return mode === 'date' ? value.startOf('day') : value;
};

/** A day is handed over at noon: about the summers of long ago, a phone and we may be an hour apart. */
export const toPickerDate = (mode: PickerMode, value: DateTime) =>
  (mode === 'date' ? value.set({ hour: 12 }) : value).toDate();
