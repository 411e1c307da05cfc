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

/** Gives the wanted pros who can come on a day. What lies more than a week ahead is open to all of them. */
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
