import { getAppointmentsSortedByDay } from '@tolvik/common/bookings/appointmentsByDay';
import { getRecurrenceDescription } from '@tolvik/common/bookings/cleaningTexts';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { memo } from 'react';
import { List } from '../lines/containers';
import { DaySlots } from './DaySlots';

type AppointmentDetailsProps = { appointment: AppointmentSelection; weeklyRecurrence?: number | null };

const HOUR_WIDTH = 55;

/** All time slots that the customer has chosen, grouped by day. */
export const MultipleCleaningAppointmentDetails = memo(function MultipleCleaningAppointmentDetails({
  appointment: { primary, secondary },
  weeklyRecurrence,
}: AppointmentDetailsProps) {
  return (
    <List>
      {getAppointmentsSortedByDay(primary, secondary).map(({ day, slots }) => (
        <DaySlots
          key={day.valueOf()}
          day={getRecurrenceDescription(day, weeklyRecurrence)}
          slots={slots}
          slotWidth={HOUR_WIDTH}
        />
      ))}
    </List>
  );
});

/** Without a recurrence, the days are shown as dates. */
export const SingleCleaningAppointmentDetails = ({
  appointment,
}: Pick<AppointmentDetailsProps, 'appointment'>) => (
  <MultipleCleaningAppointmentDetails appointment={appointment} />
);
