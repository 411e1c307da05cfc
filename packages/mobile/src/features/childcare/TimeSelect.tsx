import { Select } from '@/ui/inputs/Select';
import type { SelectProps } from '@/ui/inputs/selectProps';

type TimeSelectProps = Pick<
  SelectProps,
  'name' | 'placeholder' | 'accessibilityLabel' | 'error' | 'style'
> & {
  /** As "HH:mm". */
  choices: string[];
  value: string | null;
  onChange: (time: string | null) => void;
};

/** A time of the day. One that has left the choices since, with another day or another start, stays in the field. */
export const TimeSelect = ({ choices, value, onChange, ...field }: TimeSelectProps) => (
  <Select
    {...field}
    hasChevron={false}
    hasMargin={false}
    options={choices.map((time) => ({ label: time, value: time }))}
    value={value}
    text={value ?? ''}
    onChange={(time) => onChange(time || null)}
  />
);
