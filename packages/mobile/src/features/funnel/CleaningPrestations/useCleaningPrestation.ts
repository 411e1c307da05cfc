/*
 * Joins the types of cleaning offered in the zone with the one in the basket.
 * `updateBasketCleaningPrestation` stores a choice together with the fields that depend on it,
 * both for a press and for the default. Two effects run alongside: one loads data for later steps
 * in advance, the other makes a first choice if the basket has none.
 */
import { PUNCTUAL_CLEANING_RECURRENCE } from '@tolvik/common/bookings/recurrence';
import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { useCallback, useEffect } from 'react';
import { prefetchDurationsAndOptions, useFetchCleaningPrestations } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { getCleaningPrestation, getZone } from '@/data/store/slices/basket/selectors/fields';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';

/** The available types of cleaning, and the chosen one. */
export const useCleaningPrestation = () => {
  const dispatch = useAppDispatch();
  const zone = useAppSelector(getZone);
  const basketCleaningPrestation = useAppSelector(getCleaningPrestation);
  const { cleaningPrestations, cleaningPrestationsError, isLoading } = useFetchCleaningPrestations({
    universeReference: UNIVERSES.CLEANING,
    zone,
  });

  // The effect depends on the reference and not on the object, so another copy of the same
  // cleaning starts no new prefetch.
  const prestationReference = basketCleaningPrestation?.reference;
  useEffect(() => {
    if (prestationReference)
      prefetchDurationsAndOptions({ universeReference: UNIVERSES.CLEANING, zone, prestationReference });
  }, [zone, prestationReference]);

  const updateBasketCleaningPrestation = useCallback(
    (prestation: CleaningPrestation) => {
      // Chosen options are left alone here. For a new booking, `useCleaningOptions` compares them
      // with the offer of the new cleaning when its step is shown.
      dispatch(actions.basket.setBasketAttributeValue('cleaningPrestation', prestation));
      // The next step asks for the frequency of a regular cleaning.
      const recurrence = prestation.is_recurrent ? null : PUNCTUAL_CLEANING_RECURRENCE;
      // Written on each call, so choosing the same regular cleaning again also sets the frequency
      // back to null.
      dispatch(actions.basket.setBasketAttributeValue('weekly_recurrence', recurrence));
      // A regular cleaning includes the membership.
      if (prestation.is_recurrent)
        dispatch(actions.basket.setBasketAttributeValue('isMembershipRequested', false));
    },
    [dispatch],
  );

  // Select a default only while this screen is visible: behind other screens, the basket may
  // already belong to another booking.
  const isScreenVisible = useIsScreenVisible();
  // Stays undefined while the list is loading or if it is empty. It becomes undefined again as
  // soon as the choice is in the basket, which keeps the effect from repeating.
  const firstChoice = isScreenVisible && !basketCleaningPrestation ? cleaningPrestations?.[0] : undefined;
  useEffect(() => {
    if (firstChoice) updateBasketCleaningPrestation(firstChoice);
  }, [firstChoice, updateBasketCleaningPrestation]);

  return {
    cleaningPrestations,
    cleaningPrestationsError,
    isLoading,
    basketCleaningPrestation,
    updateBasketCleaningPrestation,
  };
};
