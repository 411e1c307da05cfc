import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { isProAvailable } from '@tolvik/common/slots/availability';
import { isDateOneWeekAfter } from '@tolvik/common/slots/bookableDates';
import { getOpenSlots } from '@tolvik/common/slots/openSlots';
import { useCallback } from 'react';
import { getClosedTimeSlots } from '@/data/store/slices/basket/selectors/appointment';
import { getPrestationDuration } from '@/data/store/slices/basket/selectors/prestations';
import { getWantedPros } from '@/data/store/slices/basket/selectors/proChoices';
import { getCurrentUniverse, getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';

/**
 * Returns a function that finds the wanted pros who are available on a day. For days more
 * than a week away, it returns all wanted pros.
 */
export const useAvailablePros = () => {
  const wantedPros = useAppSelector(getWantedPros);
  const business_hours = useAppSelector(getCurrentUniverse)?.business_hours;
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const closedTimeSlots = useAppSelector(getClosedTimeSlots);
  const basketDuration = useAppSelector(getPrestationDuration);

  return useCallback(
    (date: DateTime) => {
      if (!business_hours || isDateOneWeekAfter(date, minimumAppointment)) return wantedPros;
      const openSlots = getOpenSlots({
        business_hours,
        selectedDate: date,
        minimumAppointment,
        closedTimeSlots,
      });
      return wantedPros.filter((pro) => isProAvailable({ openSlots, date, pro, basketDuration }));
    },
    [wantedPros, business_hours, minimumAppointment, closedTimeSlots, basketDuration],
  );
};
