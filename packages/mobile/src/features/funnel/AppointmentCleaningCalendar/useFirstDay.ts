import { isOrder } from '@tolvik/common/bookings/bookingType';
import {
  getMarkersForDay,
  getMarkersFromBooking,
  isDateOfOrderRecurrence,
} from '@tolvik/common/bookings/calendarMarkers';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { useCallback, useMemo, useState } from 'react';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { useModalObject } from '@/ui/modals/useModalObject';

const PRIMARY = { isPrimary: true };

/** The chosen day of a single session, or of the first session of a regular cleaning. */
export const useFirstDay = () => {
  const { appointmentDate, weekly_recurrence, mode, updateAllOccurrences } = useAppSelector(
    ({ basket }) => basket,
  );
  const isRecurring = useAppSelector(isRecurringCleaningSelector);
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const booking = useAppSelector(getPreviousBookingOrNull);
  /** Set when the customer moves one session of a regular cleaning. */
  const movedSession =
    mode === 'modification' && !updateAllOccurrences && isRecurring && booking && isOrder(booking)
      ? booking
      : null;

  const [pickedDay, pickDay] = useState(appointmentDate);
  /** Shown if another session already takes place on the picked day. */
  const refusal = useModalObject<DateTime>();
  const { open: refuse } = refusal;
  const hasPassed = mode === 'creation' && pickedDay?.isBefore(minimumAppointment, 'day');
  const firstDay = hasPassed ? null : pickedDay;

  const markedDates = useMemo(
    () =>
      movedSession
        ? getMarkersFromBooking({ booking: movedSession, newSelectedDate: firstDay })
        : getMarkersForDay({ day: firstDay, weeklyRecurrence: weekly_recurrence, markAllAs: PRIMARY }),
    [movedSession, firstDay, weekly_recurrence],
  );
  const choose = useCallback(
    (day: DateTime) => {
      if (movedSession && isDateOfOrderRecurrence({ booking: movedSession, selectedDate: day })) refuse(day);
      else pickDay(day);
    },
    [movedSession, refuse],
  );
  return { firstDay, markedDates, choose, refusal };
};
