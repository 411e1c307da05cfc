import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { formatStandardTime, setTime } from '@tolvik/common/dates/formatTime';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { memo, useEffect, useId, useRef, useState } from 'react';
import { View } from 'react-native';
import { getAriaErrorProps } from '../BottomMessage';
import { Input } from '../Input';
import { invisibleControlStyle } from '../invisibleControlStyle';
import { type DateTimePickerInputProps, formatPickedValue, readPickedValue } from './dateTimeValue';

/** Uses the date or time `input` element of the browser. */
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
  const input = useRef<HTMLInputElement>(null);
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const format = mode === 'date' ? formatStandardDate : formatStandardTime;
  const inputValue = value ? format(value) : '';

  // The input is uncontrolled: a controlled one would lose the day while the customer types the year.
  useEffect(() => {
    if (input.current && input.current.value !== inputValue) input.current.value = inputValue;
  }, [inputValue]);

  const parse = (text: string): DateTime =>
    mode === 'date' ? readPickedValue(mode, text) : setTime(value ?? minimumDate ?? localDateTime(), text);

  const pick = (text: string) => {
    const picked = parse(text);
    const isAllowed =
      picked.isValid() &&
      // While the customer types the year 1985, browsers report the years 1, 19 and 198.
      picked.year() >= 1000 &&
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
        ref={input}
        type={mode}
        aria-label={accessibilityLabel ?? inputProps.placeholder}
        {...getAriaErrorProps(inputProps.error, messageId)}
        defaultValue={inputValue}
        min={minimumDate && format(minimumDate)}
        max={maximumDate && format(maximumDate)}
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
