/*
 * Records the chosen childcare in the basket and then opens the matching screen: schedules for
 * recurring care, the spot appointment for day or night.
 */
import { RECURRING_CHILDCARE } from '@tolvik/common/catalogue/references';
import { useCallback } from 'react';
import { useAppDispatch } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { type Care, chooseCare } from './chooseCare';

/** The next screen depends on the kind of childcare. */
export const useChildcarePrestations = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();

  const onSelection = useCallback(
    (care: Care) => {
      // Comes first, so the basket holds the new care by the time the next screen opens.
      dispatch(chooseCare(care));
      navigation.navigate(
        care === RECURRING_CHILDCARE
          ? SCREENS.CHILDCARE_RECURRENT_APPOINTMENT_SCHEDULES
          : SCREENS.CHILDCARE_SPOT_APPOINTMENT,
      );
    },
    [dispatch, navigation],
  );
  // Same path as the other choices, with the care already filled in.
  const onSelectRecurring = useCallback(() => onSelection(RECURRING_CHILDCARE), [onSelection]);
  return { onSelection, onSelectRecurring };
};
