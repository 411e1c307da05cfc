import { useId, useState } from 'react';
import { View } from 'react-native';
import { getAriaErrorProps } from './BottomMessage';
import { Input } from './Input';
import { invisibleControlStyle } from './invisibleControlStyle';
import { getSelectInputProps, type SelectProps } from './selectProps';

/** Uses the `select` element of the browser. */
export function Select<Value extends string>(props: SelectProps<Value>) {
  const { options, value, onChange, placeholder, accessibilityLabel = placeholder, disabled, style } = props;
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const field = getSelectInputProps(props);
  const isMissingInOptions = value && !options.some((option) => option.value === value);

  const choose = (chosen: string) => onChange(options.find((option) => option.value === chosen)?.value ?? '');

  return (
    <View style={style}>
      <Input
        {...field}
        messageId={messageId}
        aria-hidden
        aria-label={undefined}
        tabIndex={-1}
        forceFocus={isFocused}
      />
      <select
        aria-label={accessibilityLabel}
        {...getAriaErrorProps(props.error, messageId)}
        disabled={disabled}
        value={value ?? ''}
        onBlur={() => setIsFocused(false)}
        onChange={(event) => choose(event.target.value)}
        onFocus={() => setIsFocused(true)}
        style={invisibleControlStyle}
      >
        <option value="" label={placeholder} />
        {isMissingInOptions ? <option hidden value={value} label={field.value} /> : null}
        {options.map((option) => (
          <option key={option.value} value={option.value} label={option.label} />
        ))}
      </select>
    </View>
  );
}
