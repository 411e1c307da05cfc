import { parseTime } from '@tolvik/common/dates/formatTime';
import { getChildcareSchedulesBetween } from '@tolvik/common/slots/slotGrid';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { TimeSelect } from '../TimeSelect';

type TimeFieldProps = {
  name: string;
  /** Read by screen readers instead of the placeholder. */
  label: string;
  placeholder: string;
  value: string | null;
  /** The first and the last time to choose from, as "HH:mm". */
  min: string;
  max: string;
  onChange: (time: string | null) => void;
};

const styles = StyleSheet.create({ field: { flex: 1 } });

export function TimeField({ label, min, max, ...field }: TimeFieldProps) {
  const choices = useMemo(() => getChildcareSchedulesBetween(parseTime(min), parseTime(max)), [min, max]);
  return <TimeSelect {...field} accessibilityLabel={label} choices={choices} style={styles.field} />;
}
