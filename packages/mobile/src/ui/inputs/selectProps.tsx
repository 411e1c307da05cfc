import { Icon } from '@/ui/icons/Icon';
import type { InputProps } from './Input';

export type SelectOption<Value extends string = string> = { label: string; value: Value };

export type SelectProps<Value extends string = string> = Pick<
  InputProps,
  'name' | 'error' | 'message' | 'hasMargin' | 'style'
> & {
  options: SelectOption<Value>[];
  value?: Value | '' | null;
  /** Called with '' when the customer clears the selection. */
  onChange: (value: Value | '') => void;
  /** Also the label of the first option, which clears the selection. */
  placeholder: string;
  /** What a screen reader says in place of the placeholder. */
  accessibilityLabel?: string;
  /** Shown instead of the label of the selected option, for example if the options no longer include it. */
  text?: string;
  disabled?: boolean;
  /** Pass false in narrow fields: without the chevron, a time fits in 75 points. */
  hasChevron?: boolean;
};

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
