import { BABYSITTING_NIGHT } from '@tolvik/common/catalogue/references';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import { actions } from '@/data/store/actions';
import { getFirstPrestation } from '@/data/store/slices/basket/selectors/prestations';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { checkSpotAppointment, getTimeChoices } from './spotAppointment';

type Times = { startTime: string | null; endTime: string | null };
const NO_TIMES: Times = { startTime: null, endTime: null };

/** State of the step that selects the day and the hours of a single session. */
export const useSpotAppointment = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { primary } = useAppSelector(({ basket }) => basket.appointment);
  const duration = useAppSelector(({ basket }) => basket.duration);
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const isNightCare = useAppSelector(getFirstPrestation) === BABYSITTING_NIGHT;

  const [saved] = useState(() =>
    primary && duration && !primary.isBefore(minimumAppointment)
      ? {
          day: primary,
          startTime: formatStandardTime(primary),
          endTime: formatStandardTime(primary.add(duration, 'minute')),
        }
      : undefined,
  );
  const [chosenDay, setDay] = useState<DateTime | undefined>(saved?.day);
  const hasPassed = chosenDay?.isBefore(minimumAppointment, 'day');
  const day = hasPassed ? undefined : chosenDay;
  const [times, setTimes] = useState<Times>(saved ?? NO_TIMES);
  /** Errors are hidden until the customer has selected a time. */
  const [isTouched, setIsTouched] = useState(false);

  const care = { isNightCare, minimumAppointment };
  const choice = day && { ...times, day };
  const check = choice && checkSpotAppointment(choice, care);
  const appointment = check?.appointment;

  return {
    day,
    setDay,
    minimumAppointment,
    times,
    setTime: (time: Partial<Times>) => {
      setTimes({ ...times, ...time });
      setIsTouched(true);
    },
    timeChoices: choice && getTimeChoices(choice, care),
    errors: isTouched ? { start: check?.startError, end: check?.endError } : {},
    canContinue: appointment !== undefined,
    goOn: () => {
      if (!appointment) return;
      dispatch(
        actions.basket.setBasketAttributeValue('appointment', { primary: appointment.start, secondary: [] }),
      );
      dispatch(actions.basket.setBasketAttributeValue('duration', appointment.duration));
      navigation.navigate('ChildcareActivities');
    },
  };
};
