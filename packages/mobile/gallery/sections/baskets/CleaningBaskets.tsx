/*
 * Shows cleaning baskets for one-off and regular cleanings, with and without a duration, code,
 * gift card or membership. On render, CleaningBaskets reads the universe once and getExamples
 * looks up the cleanings and options. showBasket then adds defaults to each example, computes its
 * prices and passes both to CleaningBasket.
 */
import { computePrices } from '@tolvik/common/pricing/computePrices';
import type { GiftCard } from '@tolvik/common/pricing/types';
import { CleaningBasket, type CleaningBasketProps } from '@/features/basket/CleaningBasket/CleaningBasket';
import { getCleaning, getCleaningOptions, getUniverse } from './catalogue';
import { acceptCode, chooseSlots, GIFT_CARD, HOME, NO_CODE, NO_SLOTS, WANTED_PROS } from './choices';
import { Examples } from './Examples';

/**
 * The gift card counts in the prices, and is kept out of the props spread into the basket.
 */
type Choices = Partial<CleaningBasketProps> & { giftCard?: GiftCard };

/**
 * The first slot is the primary one, the other two are secondary.
 */
const MORNING = chooseSlots('2027-05-11T10:00:00', '2027-05-11T14:00:00', '2027-05-12T09:30:00');
const EARLY = chooseSlots('2027-05-11T07:00:00');

const getExamples = (): Record<string, Choices> => {
  const regular = getCleaning('recurring_house_cleaning');
  const oneOff = getCleaning('spot_house_cleaning');
  const options = getCleaningOptions('ironing', 'house_cleaning_products');
  const member = { hasMembership: true, shouldShowMembershipCard: true, canSubscribeToMembership: true };
  // A weeklyRecurrence of 0.5 is half a visit a week, hence the "twice a month" of its title.
  return {
    'Nothing chosen': {},
    'Regular, no duration yet': { cleaningPrestation: regular, address: HOME },
    'Regular, twice a month, wanted pros': {
      cleaningPrestation: regular,
      cleaningPrestationOptions: options,
      address: HOME,
      weeklyRecurrence: 0.5,
      duration: 150,
      hasPets: true,
      appointment: MORNING,
      proChoices: WANTED_PROS,
    },
    'One-off, early, with a code, on the recap': {
      cleaningPrestation: oneOff,
      cleaningPrestationOptions: options,
      address: HOME,
      duration: 180,
      appointment: EARLY,
      promotion: acceptCode(10, 'percent'),
      screenName: 'Recap',
    },
    'One-off, code for each hour, no duration yet': {
      cleaningPrestation: oneOff,
      promotion: acceptCode(300, 'per_hour'),
    },
    'One-off for a member': { cleaningPrestation: oneOff, duration: 120, appointment: MORNING, ...member },
    'One-off for a member, no duration yet': { cleaningPrestation: oneOff, ...member },
    'One-off with a gift card': { cleaningPrestation: oneOff, duration: 120, giftCard: GIFT_CARD },
  };
};

export function CleaningBaskets() {
  const universe = getUniverse('cleaning');
  const showBasket = ({ giftCard, ...choices }: Choices) => {
    // An example must leave out a key rather than set it to undefined: the spread would copy the
    // undefined over the default, and reading appointment.primary would then throw.
    const chosen = { appointment: NO_SLOTS, promotion: NO_CODE, ...choices };
    const prices = computePrices({
      ...chosen,
      universe,
      zone: 1,
      basketContent: [],
      primaryAppointment: chosen.appointment.primary,
      giftCard,
    });
    // The check narrows the prices to the cleaning kind for CleaningBasket; with another kind the
    // example shows no basket. Props before the spread are defaults: the recap example replaces
    // the screenName.
    return prices.kind === 'cleaning' ? (
      <CleaningBasket
        mode="creation"
        proChoices={[]}
        screenName="CleaningDuration"
        hasMembership={false}
        shouldShowMembershipCard={false}
        shouldUpdateAllOccurrences
        universeReference={universe.reference}
        weeklyRecurrences={universe.weekly_recurrences}
        setIsMembershipRequested={() => {}}
        {...chosen}
        prices={prices}
      />
    ) : null;
  };
  return <Examples examples={getExamples()} show={showBasket} />;
}
