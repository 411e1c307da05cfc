/*
 * Edits the time ranges of one weekday inside the form of the whole week. Each action of a
 * `Schedule` row becomes a function from the day's old list to a new one, which `change` applies
 * to the latest form. Other days keep their arrays, so an edit here doesn't alter their `values`.
 * The layout adapts to the screen width and text size, and validation errors are announced as well
 * as shown.
 */
import { getDefaultRecurrentSchedule } from '@tolvik/common/childcare/defaultTimes';
import type { EditedSchedule, ScheduleForm } from '@tolvik/common/childcare/scheduleForm';
import { formatWeekDay } from '@tolvik/common/dates/formatWeekDay';
import type { WEEK_DAYS } from '@tolvik/common/dates/weekDays';
import { capitalize } from '@tolvik/common/format/capitalize';
import { guid } from '@tolvik/common/format/guid';
import { translate } from '@tolvik/common/texts/translate';
import { type Dispatch, memo, type SetStateAction } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { IconButton } from '@/ui/buttons/IconButton';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Schedule } from './Schedule';
import { useScheduleLayout } from './useScheduleLayout';

const t = translate('screens.childcare_recurrent_appointment_schedules');

type Day = (typeof WEEK_DAYS)[number];

/**
 * The default times depend on the weekday. The fresh `id` gives the row a stable React key, which
 * an index would not be after a removal.
 */
const addSchedule = (schedules: EditedSchedule[], { name, index }: Day): EditedSchedule[] => [
  ...schedules,
  { weekday: name, ...getDefaultRecurrentSchedule(index), id: guid() },
];

/**
 * Works by position, so ranges with equal times are not removed together.
 */
const removeSchedule = (schedules: EditedSchedule[], removedIndex: number) =>
  schedules.filter((_, index) => index !== removedIndex);

/**
 * Merges `times` into one range: `{ starts_at: '16:30' }` leaves its `ends_at` as it was.
 */
const changeSchedule = (
  schedules: EditedSchedule[],
  changedIndex: number,
  times: Partial<Pick<EditedSchedule, 'starts_at' | 'ends_at'>>,
) => schedules.map((schedule, index) => (index === changedIndex ? { ...schedule, ...times } : schedule));

type DayLineProps = {
  weekday: Day;
  values: EditedSchedule[];
  errors?: string[];
  /**
   * Setter for the whole week, not just for this day.
   */
  setForm: Dispatch<SetStateAction<ScheduleForm>>;
};

const styles = StyleSheet.create({
  line: { paddingVertical: 10, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // Keeps the name beside the first of several time ranges.
  top: { alignItems: 'flex-start' },
  column: { gap: 5 },
  name: { paddingVertical: 13 },
  schedules: { flex: 1, gap: 10 },
  schedulesBelow: { gap: 10 },
  add: { alignSelf: 'flex-end', marginVertical: 8 },
});

const NAME_WIDTH = 92;
/** Just wide enough for the longest name, to leave more room for the times. */
const NARROW_NAME_WIDTH = 87;

/** The time ranges of one weekday. */
export const DayLine = memo(function DayLine({ weekday, values, errors = [], setForm }: DayLineProps) {
  const { fontScale } = useWindowDimensions();
  const layout = useScheduleLayout();
  // A day without ranges keeps its name beside the add button even on a narrow screen.
  const isNameAbove = layout.isNameAbove && values.length > 0;
  // The column grows with enlarged text but never shrinks: 92 at a scale of 1.5 gives 138, and at
  // 0.8 it stays 92.
  const nameWidth = (layout.hasNarrowMargins ? NARROW_NAME_WIDTH : NAME_WIDTH) * Math.max(fontScale, 1);
  const dayName = formatWeekDay(weekday.index);
  // The updater form makes two quick edits build on each other instead of both starting from the
  // rendered `values`.
  const change = (edit: (schedules: EditedSchedule[]) => EditedSchedule[]) =>
    setForm((form) => ({ ...form, [weekday.name]: edit(form[weekday.name]) }));
  // Empty when there are no errors, and then no alert is rendered below.
  const errorText = errors.map((error) => error.trim()).join('\n');
  const announcement = useAnnouncement(errorText, 'assertive');
  const add = () => change((schedules) => addSchedule(schedules, weekday));

  return (
    <View role="group" aria-label={dayName} style={styles.line}>
      <View style={isNameAbove ? styles.column : [styles.row, values.length > 1 && styles.top]}>
        <Text.MDBold style={!isNameAbove && [styles.name, { width: nameWidth }]}>
          {capitalize(dayName)}
        </Text.MDBold>
        <View style={isNameAbove ? styles.schedulesBelow : styles.schedules}>
          {values.map((value, index) => (
            <Schedule
              key={value.id ?? index}
              index={index}
              value={value}
              dayName={dayName}
              onAdd={add}
              onRemove={() => change((schedules) => removeSchedule(schedules, index))}
              onChange={(times) => change((schedules) => changeSchedule(schedules, index, times))}
              showAdd={index === values.length - 1}
            />
          ))}
          {values.length === 0 ? (
            <IconButton
              iconName="more"
              label={t('.add', { weekday: dayName })}
              onPress={add}
              style={styles.add}
            />
          ) : null}
        </View>
      </View>
      {errorText ? (
        <Text.SM role="alert" {...announcement} color={colors.error100}>
          {errorText}
        </Text.SM>
      ) : null}
    </View>
  );
});
