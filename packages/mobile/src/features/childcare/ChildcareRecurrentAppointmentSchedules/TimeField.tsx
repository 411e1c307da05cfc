import { getChildcareSchedulesBetween } from '@tolvik/common/bookings/slotGrid';
import { parseTime } from '@tolvik/common/dates/formatTime';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Select } from '@/ui/inputs/Select';

type TimeFieldProps = {
  name: string;
  /** What a screen reader says in place of the placeholder. */
  label: string;
  placeholder: string;
  value: string | null;
  /** The first and the last time on offer, as "HH:mm". */
  min: string;
  max: string;
  onChange: (time: string | null) => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ field: { flex: 1 } });

export function TimeField({ label, value, min, max, onChange, style, ...field }: TimeFieldProps) {
  const options = useMemo(
    () =>
      getChildcareSchedulesBetween(parseTime(min), parseTime(max)).map((time) => ({
        label: time,
        value: time,
      })),
    [min, max],
  );
  return (
    <Select
      {...field}
      accessibilityLabel={label}
      hasChevron={false}
      hasMargin={false}
      options={options}
      value={value}
      // A later start takes an earlier end off the list, but not out of the field.
      text={value ?? ''}
      onChange={(time) => onChange(time || null)}
      style={[styles.field, style]}
    />
  );
}
