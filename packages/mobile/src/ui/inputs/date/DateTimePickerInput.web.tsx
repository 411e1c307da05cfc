import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { formatStandardTime, setTime } from '@tolvik/common/dates/formatTime';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { memo, useEffect, useId, useRef, useState } from 'react';
import { View } from 'react-native';
import { getAriaErrorProps } from '../getAriaErrorProps';
import { Input } from '../Input';
import { invisibleControlStyle } from '../invisibleControlStyle';
import { type DateTimePickerInputProps, formatPickedValue, readPickedValue } from './dateTimeValue';

/** The browser's own picker. */
export const DateTimePickerInput = memo(function DateTimePickerInput({
  mode = 'date',
  value,
  onChange,
  minimumDate,
  maximumDate,
  minuteInterval = 1,
  accessibilityLabel,
  onPress,
  ...inputProps
}: DateTimePickerInputProps) {
  const entry = useRef<HTMLInputElement>(null);
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const write = mode === 'date' ? formatStandardDate : formatStandardTime;
  const written = value ? write(value) : '';

  // Not a controlled entry: the browser would forget the day while its year is being typed.
  useEffect(() => {
    if (entry.current && entry.current.value !== written) entry.current.value = written;
  }, [written]);

  const read = (text: string): DateTime =>
    mode === 'date' ? readPickedValue(mode, text) : setTime(value ?? minimumDate ?? localDateTime(), text);

  const pick = (text: string) => {
    const picked = read(text);
    const isAllowed =
      picked.isValid() &&
      !(minimumDate && picked.isBefore(minimumDate, 'day')) &&
      !(maximumDate && picked.isAfter(maximumDate, 'day'));
    if (isAllowed) onChange(picked);
  };

  return (
    <View>
      <Input
        {...inputProps}
        messageId={messageId}
        aria-hidden
        aria-label={undefined}
        tabIndex={-1}
        forceFocus={isFocused}
        value={formatPickedValue(mode, value)}
      />
      <input
        ref={entry}
        type={mode}
        aria-label={accessibilityLabel ?? inputProps.placeholder}
        {...getAriaErrorProps(inputProps.error, messageId)}
        defaultValue={written}
        min={minimumDate && write(minimumDate)}
        max={maximumDate && write(maximumDate)}
        step={mode === 'time' ? minuteInterval * 60 : undefined}
        onBlur={() => setIsFocused(false)}
        onChange={(event) => pick(event.target.value)}
        onClick={(event) => {
          onPress?.();
          event.currentTarget.showPicker?.();
        }}
        onFocus={() => setIsFocused(true)}
        style={invisibleControlStyle}
      />
    </View>
  );
});
