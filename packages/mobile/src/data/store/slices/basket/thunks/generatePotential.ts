/*
 * Builds the request body for a booking from one state, without dispatching or changing anything.
 * It first refuses a basket that cannot be priced, then lets `buildBasketPotential` make the main
 * part from the basket, the prices and the membership. The fields that depend on other conditions
 * are spread in afterwards, so a field whose condition fails is missing instead of `false`.
 */
import { getAppliedPromotion } from '@tolvik/common/basket/appliedPromotion';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { buildBasketPotential } from '@tolvik/common/basket/buildBasketPotential';
import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { unknownErrorText } from '@/core/http/errorTexts';
import { hasMembership as isMember } from '@/data/session/membership';
import { getCurrentConfig, type WithConfig } from '../../config';
import { getCurrentUser, type WithUsers } from '../../users/selectors';
import { getPreviousBookingOrNull } from '../selectors/bookings';
import { isSpotCleaningSelector } from '../selectors/fields';
import { hasOrWantsMembership } from '../selectors/membership';
import { getBasketPrices, isBasketPriced } from '../selectors/prices';
import { getAllProChoices } from '../selectors/proChoices';
import type { WithCatalogue } from '../selectors/universe';

/** A potential also depends on the customer, for example on their membership. */
export type StateToBook = WithCatalogue & WithUsers & WithConfig;

/** Never for members, modifications or recurring cleanings, which include a membership. */
const shouldRequestMembership = (state: StateToBook) => {
  const { isMembershipRequested, mode, universe } = state.basket;
  const canAddMembership = isWellnessReference(universe) || isSpotCleaningSelector(state);
  // `isMembershipRequested` can also be undefined, which counts as no.
  const isWanted = isMembershipRequested === true && !isMember(getCurrentUser(state));
  return isWanted && mode === 'creation' && canAddMembership;
};

/**
 * The recurrence comes from the basket and the type from the previous booking. An order whose
 * recurrence is set to 0 therefore doesn't count, while a single order that becomes recurring
 * does.
 */
const changesRecurringOrder = (state: WithCatalogue) => {
  const booking = getPreviousBookingOrNull(state);
  return isRecurringCleaning(state.basket) && booking !== null && isOrder(booking);
};

/**
 * Renames the fields for the server. `getAllProChoices` decides which choices are included.
 */
const getProChoices = (state: WithCatalogue) =>
  getAllProChoices(state).map(({ id, value, source }) => ({ pro_account_id: id, choice: value, source }));

/** The tax credit only exists for the customer's own home, not for bookings for others. */
const canHaveTaxCredit = ({ universe, isBookingForSelf }: BasketState) =>
  isCleaningReference(universe) && isBookingForSelf;

/** The body of the requests that validate, create or update a booking. */
export const generatePotential = (state: StateToBook): PotentialRequest => {
  // Thrown before anything is sent. Callers run this inside a `try` or an async function, so the
  // error is handled like a failed request.
  if (!isBasketPriced(state)) throw new Error(unknownErrorText());
  // A copy, so the basket in the store keeps its own promotion. The prices and the membership are
  // still read from `state`, not from this copy.
  const basket = { ...state.basket, promotion: getAppliedPromotion(state.basket) };
  return {
    ...buildBasketPotential({
      basket,
      prices: getBasketPrices(state, getCurrentConfig(state)),
      hasMembership: hasOrWantsMembership(state),
    }),
    booking_for_self: basket.isBookingForSelf,
    free_parking: basket.freeParking,
    ...(shouldRequestMembership(state) && { membership_requested: true }),
    pro_choices_attributes: getProChoices(state),
    ...(basket.prosSelection && { selected_pros: basket.prosSelection }),
    ...(canHaveTaxCredit(basket) && { instant_tax_credit_interested: basket.isInstantTaxCreditSelected }),
    ...(changesRecurringOrder(state) && { update_recurrence: basket.updateAllOccurrences }),
  };
};
