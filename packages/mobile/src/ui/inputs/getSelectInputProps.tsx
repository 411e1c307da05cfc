import { Icon } from '@/ui/icons/Icon';
import type { InputProps } from './Input';
import type { SelectProps } from './selectProps';

/** The props of the `Input` that shows the selected option. */
export const getSelectInputProps = <Value extends string>({
  options,
  value,
  text = options.find((option) => option.value === value)?.label ?? '',
  disabled = false,
  hasChevron = true,
  ...props
}: SelectProps<Value>) =>
  ({
    name: props.name,
    error: props.error,
    message: props.message,
    hasMargin: props.hasMargin,
    placeholder: props.placeholder,
    value: text,
    editable: !disabled,
    suffix: hasChevron ? <Icon name="chevron-down" size={10} /> : undefined,
  }) satisfies InputProps;
