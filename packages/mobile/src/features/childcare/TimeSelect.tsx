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

/** Keeps showing the selected time when it is no longer among the choices, for instance after a change of the day. */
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
