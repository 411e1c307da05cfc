/*
 * Renders one editable time range: a start field, an end field and the buttons to remove it or add
 * another. It keeps no time itself; each choice goes up through `onChange` with just the bound
 * that changed, and the new `value` comes back as a prop. The chosen start also limits the choices
 * for the end.
 */
import { getDefaultRecurrentTimeRange } from '@tolvik/common/childcare/defaultTimes';
import type { EditedSchedule } from '@tolvik/common/childcare/scheduleForm';
import { parseTime } from '@tolvik/common/dates/formatTime';
import { getChildcareSchedulesBetween } from '@tolvik/common/slots/slotGrid';
import { translate } from '@tolvik/common/texts/translate';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { ICON_BUTTON_DEFAULT_SIZE } from '@/ui/buttons/iconButtonConfig';
import { Text } from '@/ui/typography/Text';
import { TimeSelect } from '../TimeSelect';
import { useScheduleLayout } from './useScheduleLayout';

const t = translate('screens.childcare_recurrent_appointment_schedules');

const GAP = 5;

const styles = StyleSheet.create({
  field: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  // The width of two buttons, even in a row with only one, so that the fields of a day are aligned.
  buttons: { flexDirection: 'row', gap: GAP, marginLeft: GAP, width: 2 * ICON_BUTTON_DEFAULT_SIZE + GAP },
  stacked: { flexDirection: 'column', width: ICON_BUTTON_DEFAULT_SIZE },
});

type TimeFieldProps = {
  name: string;
  /** Read by screen readers instead of the placeholder. */
  label: string;
  placeholder: string;
  /**
   * Null while no time is chosen.
   */
  value: string | null;
  /** The first and the last time to choose from, as "HH:mm". */
  min: string;
  max: string;
  onChange: (time: string | null) => void;
};

/**
 * `name`, `placeholder`, `value` and `onChange` pass straight through to `TimeSelect`.
 */
function TimeField({ label, min, max, ...field }: TimeFieldProps) {
  // The bounds are strings, compared by value, so the list is rebuilt when a bound really changes
  // and not on each render of the row.
  const choices = useMemo(() => getChildcareSchedulesBetween(parseTime(min), parseTime(max)), [min, max]);
  return <TimeSelect {...field} accessibilityLabel={label} choices={choices} style={styles.field} />;
}

type ScheduleProps = {
  /** Position among the time ranges of the day. */
  index: number;
  value: EditedSchedule;
  dayName: string;
  onAdd: () => void;
  onRemove: () => void;
  /**
   * Receives one bound at a time, to be merged into the range.
   */
  onChange: (times: Partial<Pick<EditedSchedule, 'starts_at' | 'ends_at'>>) => void;
  /**
   * True for the last range of the day, so that a day shows a single add button.
   */
  showAdd: boolean;
};

export function Schedule({ index, value, dayName, onAdd, onRemove, onChange, showAdd }: ScheduleProps) {
  const { areButtonsStacked } = useScheduleLayout();
  const { starts_at, ends_at } = value;
  // The widest range on offer: it bounds the start field on both sides and the end field from
  // above.
  const { start, end } = getDefaultRecurrentTimeRange();
  // Spoken positions count from 1, so index 0 is read as 1.
  const position = { index: index + 1, weekday: dayName };
  // With a start of 16:30 the end choices are computed from 16:30, and without one from the
  // default start. Changing the start later leaves `ends_at` untouched.
  return (
    <View style={styles.row}>
      <TimeField
        name={`${dayName}_${index}_start`}
        label={t('.starts_at', position)}
        placeholder={t('.start_time')}
        value={starts_at}
        min={start}
        max={end}
        onChange={(time) => onChange({ starts_at: time })}
      />
      {/* Not enlarged, to leave more room for the times. */}
      <Text allowFontScaling={false}>{t('base.at').trim()}</Text>
      <TimeField
        name={`${dayName}_${index}_end`}
        label={t('.ends_at', position)}
        placeholder={t('.end_time')}
        value={ends_at}
        min={starts_at ?? start}
        max={end}
        onChange={(time) => onChange({ ends_at: time })}
      />
      <View style={[styles.buttons, areButtonsStacked && styles.stacked]}>
        <IconButton
          type="secondary"
          iconName="less"
          label={t('.remove', { weekday: dayName, start: starts_at ?? '-', end: ends_at ?? '-' })}
          onPress={onRemove}
        />
        {showAdd ? (
          <IconButton iconName="more" label={t('.add', { weekday: dayName })} onPress={onAdd} />
        ) : null}
      </View>
    </View>
  );
}
