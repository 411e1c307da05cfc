/*
 * Puts one childcare reference in the basket, refetches the time slots and clears answers tied to
 * the earlier choice. How much it clears depends on the change: nothing for the same care, the
 * appointments between day and night, and the kind-specific fields as well between recurring and
 * spot care.
 */
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import {
  type BABYSITTING_DAY,
  type BABYSITTING_NIGHT,
  CATEGORIES,
  RECURRING_CHILDCARE,
} from '@tolvik/common/catalogue/references';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getFirstPrestation } from '@/data/store/slices/basket/selectors/prestations';
import type { RootState } from '@/data/store/store';

export type Care = typeof RECURRING_CHILDCARE | typeof BABYSITTING_DAY | typeof BABYSITTING_NIGHT;

/** Reset when the customer switches between regular and occasional childcare. */
const KIND_SPECIFIC_FIELDS = [
  'activities',
  'isBookingForSelf',
  'childcareAllowanceParams',
  'paymentInfos',
  'potentialValidation',
] as const;

/** Selects a kind of childcare, and resets the earlier answers that don't apply to it. */
export const chooseCare =
  (care: Care): Thunk<void, RootState> =>
  (dispatch, getState) => {
    // Read before the basket is overwritten, as afterwards the selector would see the new care.
    const previousCare = getFirstPrestation(getState());
    const { setBasketAttributeValue, fetchTimeSlots, resetChildcareAppointments } = actions.basket;
    dispatch(
      setBasketAttributeValue('basketContent', [{ reference: CATEGORIES.BABYSITTING, prestations: [care] }]),
    );
    dispatch(fetchTimeSlots());
    if (!previousCare || previousCare === care) return;

    dispatch(resetChildcareAppointments());
    // Day to night gives `false === false` and stops here; night to recurring gives `false ===
    // true` and goes on.
    if ((previousCare === RECURRING_CHILDCARE) === (care === RECURRING_CHILDCARE)) return;
    for (const field of KIND_SPECIFIC_FIELDS) {
      dispatch(setBasketAttributeValue(field, INITIAL_BASKET[field]));
    }
  };
