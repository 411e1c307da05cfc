import { getAppliedPromotion } from '@tolvik/common/basket/appliedPromotion';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { buildBasketPotential } from '@tolvik/common/basket/buildBasketPotential';
import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import type { Config } from '@tolvik/common/config';
import { unknownErrorText } from '@/data/http/errorTexts';
import { hasMembership as isMember } from '@/data/session/membership';
import { getCurrentUser, type WithUsers } from '../../users/selectors';
import { getPreviousBookingOrNull } from '../selectors/bookings';
import { isSpotCleaningSelector } from '../selectors/fields';
import { getBasketPrices, isBasketPriced } from '../selectors/prices';
import { getAllProChoices } from '../selectors/proChoices';
import type { WithCatalogue } from '../selectors/universe';

/** Who asks has a say in what is asked for. */
export type WithCustomer = WithCatalogue & WithUsers;

/** What a request is priced with, next to the basket. */
export type PricingInput = { hasMembership: boolean; config: Config | undefined };

/** A member has no need of another membership, a regular cleaning brings its own, and a modification none. */
const asksForMembership = (state: WithCustomer) => {
  const { isMembershipRequested, mode, universe } = state.basket;
  const canBeSold = isWellnessReference(universe) || isSpotCleaningSelector(state);
  const isWanted = isMembershipRequested === true && !isMember(getCurrentUser(state));
  return isWanted && mode === 'creation' && canBeSold;
};

const changesRecurringOrder = (state: WithCatalogue) => {
  const booking = getPreviousBookingOrNull(state);
  return isRecurringCleaning(state.basket) && booking !== null && isOrder(booking);
};

const getProChoices = (state: WithCatalogue) =>
  getAllProChoices(state).map(({ id, value, source }) => ({ pro_account_id: id, choice: value, source }));

/** The tax credit is the customer's own: there is none for somebody else's home. */
const getTaxCreditFields = ({ universe, isBookingForSelf, isInstantTaxCreditSelected }: BasketState) =>
  isCleaningReference(universe) &&
  isBookingForSelf && { instant_tax_credit_interested: isInstantTaxCreditSelected };

/** The request that the marketplace checks, records or applies to a booking. */
export const generatePotential = ({
  state,
  hasMembership,
  config,
}: PricingInput & { state: WithCustomer }): PotentialRequest => {
  if (!isBasketPriced(state)) throw new Error(unknownErrorText());
  const basket = { ...state.basket, promotion: getAppliedPromotion(state.basket) };
  return {
    ...buildBasketPotential({ basket, prices: getBasketPrices(state, config), hasMembership }),
    booking_for_self: basket.isBookingForSelf,
    free_parking: basket.freeParking,
    ...(asksForMembership(state) && { membership_requested: true }),
    pro_choices_attributes: getProChoices(state),
    ...(basket.prosSelection && { selected_pros: basket.prosSelection }),
    ...getTaxCreditFields(basket),
    ...(changesRecurringOrder(state) && { update_recurrence: basket.updateAllOccurrences }),
  };
};
