import type { InputProps } from './Input';

export type SelectOption<Value extends string = string> = { label: string; value: Value };

export type SelectProps<Value extends string = string> = Pick<
  InputProps,
  'name' | 'error' | 'message' | 'hasMargin' | 'style'
> & {
  options: SelectOption<Value>[];
  value?: Value | '' | null;
  /** Gets '' when the customer takes the choice back. */
  onChange: (value: Value | '') => void;
  /** Also the first entry of the list, which stands for no choice. */
  placeholder: string;
  /** What a screen reader says in place of the placeholder. */
  accessibilityLabel?: string;
  /** Shown in place of the label of the choice: for a choice that has left the options since. */
  text?: string;
  disabled?: boolean;
  /** Without it, a time fits a field of 75 points. */
  hasChevron?: boolean;
};
