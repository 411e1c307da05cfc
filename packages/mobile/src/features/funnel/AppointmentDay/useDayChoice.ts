import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { areExclusive } from '@tolvik/common/pros/choices';
import { PREVIOUS_PRO_CHOICES } from '@tolvik/common/pros/references';
import type { ProAccount } from '@tolvik/common/pros/types';
import { isDateOneWeekAfter } from '@tolvik/common/slots/bookableDates';
import { useCallback } from 'react';
import { actions } from '@/data/store/actions';
import { getProChoices } from '@/data/store/slices/basket/selectors/fields';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';

const { ONLY, IF_POSSIBLE } = PREVIOUS_PRO_CHOICES;

/** Handles a press on a day: opens its hours or the calendar, or first asks whether other pros may come. */
export const useDayChoice = (getAvailableProsFor: (day: DateTime) => readonly ProAccount[]) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const areExclusivePros = useAppSelector((state) => areExclusive(getProChoices(state)));
  const { isOpen, open, close, value: dayWithoutPros } = useModalObject<DateTime>();

  const openHourStep = useCallback(
    (day: DateTime) => {
      dispatch(actions.basket.setAppointmentDate(day));
      navigation.navigate('AppointmentHour');
    },
    [dispatch, navigation],
  );

  const choose = useCallback(
    (day: DateTime) => {
      if (areExclusivePros && getAvailableProsFor(day).length === 0) open(day);
      else if (isDateOneWeekAfter(day, minimumAppointment)) navigation.navigate('AppointmentCalendar');
      else openHourStep(day);
    },
    [areExclusivePros, getAvailableProsFor, open, minimumAppointment, navigation, openHourStep],
  );

  return {
    choose,
    isAskingForOtherPros: isOpen,
    declineOtherPros: close,
    acceptOtherPros: () => {
      close();
      dispatch(actions.basket.switchProChoices(ONLY, IF_POSSIBLE));
      if (dayWithoutPros) openHourStep(dayWithoutPros);
    },
  };
};
