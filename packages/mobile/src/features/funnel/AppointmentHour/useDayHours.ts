/*
 * Computes what the hour list of one day needs, in three steps that feed each other. The open
 * slots come from the business hours and the limits in the basket, the marked slots add the wanted
 * pros and holidays, and the near pros are read from the marked slots. Each step is memoized on
 * its own, so a change of the wanted pros leaves the open slots as they are.
 */
import type { Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { areExclusive } from '@tolvik/common/pros/choices';
import { getNearProsForSelectedDay, initializeMarkedSlots } from '@tolvik/common/slots/markedSlots';
import { getOpenSlots } from '@tolvik/common/slots/openSlots';
import { useMemo } from 'react';
import { getClosedTimeSlots, getTimesToKeep } from '@/data/store/slices/basket/selectors/appointment';
import { getProChoices } from '@/data/store/slices/basket/selectors/fields';
import { getPrestationDuration } from '@/data/store/slices/basket/selectors/prestations';
import { getWantedPros } from '@/data/store/slices/basket/selectors/proChoices';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';

/** The hours of a day with the available pros. Memoized, so that a tap on an hour doesn't compute them again. */
export const useDayHours = (selectedDate: DateTime, universe: Universe) => {
  // The values selected here are dependencies of the memos below and are compared by identity. A
  // selector that returned a new array or object on each call would make the memos useless.
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const closedTimeSlots = useAppSelector(getClosedTimeSlots);
  const wantedPros = useAppSelector(getWantedPros);
  const areAllWantedProChoicesExclusive = useAppSelector((state) => areExclusive(getProChoices(state)));
  const basketDuration = useAppSelector(getPrestationDuration);
  const selectedAppointments = useAppSelector(getTimesToKeep);

  // The caller should pass the same selectedDate object between renders: an equal date in a new
  // object computes all three steps again.
  const openSlots = useMemo(
    () =>
      getOpenSlots({
        business_hours: universe.business_hours,
        selectedDate,
        minimumAppointment,
        closedTimeSlots,
        selectedAppointments,
      }),
    [universe, selectedDate, minimumAppointment, closedTimeSlots, selectedAppointments],
  );
  // The holidays aren't listed as a dependency because they belong to universe, which is.
  const markedSlots = useMemo(
    () =>
      initializeMarkedSlots({
        openSlots,
        selectedDate,
        wantedPros,
        holidays: universe.holidays,
        areAllWantedProChoicesExclusive,
        universe,
        basketDuration,
      }),
    [openSlots, selectedDate, wantedPros, areAllWantedProChoicesExclusive, universe, basketDuration],
  );
  // Depends on the marked slots alone, so it follows any change in the earlier steps.
  const nearPros = useMemo(() => getNearProsForSelectedDay(markedSlots), [markedSlots]);
  return { openSlots, markedSlots, nearPros, wantedPros, areAllWantedProChoicesExclusive };
};
