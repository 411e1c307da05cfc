import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { getDurationPerWeekFromSchedules } from '@tolvik/common/childcare/schedules';
import { groupSchedulesByDay } from '@tolvik/common/childcare/schedulesByDay';
import type { ChildcareSchedule } from '@tolvik/common/childcare/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { formatDuration } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { DaySlots } from '../../appointments/DaySlots';
import { List } from '../../lines/containers';

const t = translate('basket.childcare');

const RANGE_WIDTH = 120;

type AppointmentProps = { appointment: AppointmentSelection; schedules: ChildcareSchedule[] };

/** The childcare hours of a week. */
export function Appointment({ appointment: { primary: firstDay }, schedules }: AppointmentProps) {
  if (!firstDay) return null;
  return (
    <Accordion
      icon="clock-filled"
      title={t('.recurring_schedules.title', {
        duration: formatDuration(getDurationPerWeekFromSchedules(schedules)),
      })}
      subtitle={
        <Text.SM>
          {t('.recurring_schedules.subtitle', { month: formatDate(firstDay, FORMATS.DATE.MONTH_YEAR) })}
        </Text.SM>
      }
    >
      <List>
        {groupSchedulesByDay(schedules).map(({ weekday, weekDayFormatted, slots }) => (
          <DaySlots
            key={weekday}
            day={weekDayFormatted}
            slots={slots.map(({ starts_at: startsAt, ends_at: endsAt }) => {
              const text = t('.recurring_schedules.slot', { startsAt, endsAt });
              return { text, label: `${weekDayFormatted} ${text}` };
            })}
            slotWidth={RANGE_WIDTH}
          />
        ))}
      </List>
    </Accordion>
  );
}
