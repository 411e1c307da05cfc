/*
 * Shows baskets for massage, haircut, coaching and beauty. Examples passes each set of choices to
 * showBasket, which looks up the universe, computes the prices and gives both to WellnessBasket
 * with the remaining choices. For a booking being changed, it also prices the earlier content and
 * passes a comparison of the two instead of the new content alone.
 */
import { getBasketContentDuration } from '@tolvik/common/basket/basketDuration';
import { getComparedBasketCategories } from '@tolvik/common/basket/comparedCategories';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { BasketContent } from '@tolvik/common/catalogue/types';
import { computeWellnessPrices } from '@tolvik/common/pricing/computeWellnessPrices';
import type { GiftCard } from '@tolvik/common/pricing/types';
import { WellnessBasket, type WellnessBasketProps } from '@/features/basket/WellnessBasket/WellnessBasket';
import { COMBO_PRICES, getUniverse } from './catalogue';
import { acceptCode, chooseSlots, GIFT_CARD, HOME, NO_CODE, NO_SLOTS, WANTED_PROS } from './choices';
import { Examples } from './Examples';

/**
 * The reference and the content are required, since the universe and the prices are worked out
 * from them; the rest has defaults or may stay undefined.
 */
type Choices = Partial<WellnessBasketProps> & {
  reference: UniverseReference;
  basketContent: BasketContent;
  /** The content of the existing booking, if the customer is changing one. */
  contentBefore?: BasketContent;
  /**
   * Like the tip, it goes to the price computation and not to the basket's props.
   */
  giftCard?: GiftCard;
  tipAmount?: number;
};

const MORNING = chooseSlots('2027-05-11T10:00:00', '2027-05-11T14:00:00', '2027-05-12T09:30:00');
const EVENING = chooseSlots('2027-05-11T20:30:00');
/**
 * Two entries with the same reference, one for each woman: the first gets a cut and curls, the
 * second a color.
 */
const CUTS = [
  { reference: 'woman', prestations: ['woman_cut', 'woman_curls'] },
  { reference: 'woman', prestations: ['woman_color'] },
];

/**
 * The haircut being changed goes from three entries, the two women and a man, to one woman with
 * just a cut. Its previousTotalPrice is written by hand, so it doesn't follow the catalogue when
 * prices there change.
 */
const EXAMPLES: Record<string, Choices> = {
  'Nothing chosen': { reference: 'beauty', basketContent: [] },
  'Massage by a woman, in the evening, below the minimum': {
    reference: 'massage',
    basketContent: [{ reference: 'massage_woman', prestations: ['face_care_scrub'] }],
    proGender: 'woman',
    address: HOME,
    appointment: EVENING,
  },
  'Haircut of two women, cheaper together': {
    reference: 'haircut',
    basketContent: CUTS,
    address: HOME,
    appointment: MORNING,
    proChoices: WANTED_PROS,
  },
  'Haircut for a member, with a code': {
    reference: 'haircut',
    basketContent: CUTS,
    appointment: MORNING,
    promotion: acceptCode(1000, 'fixed'),
    hasMembership: true,
    shouldShowMembershipCard: true,
  },
  'Haircut with a gift card and a tip': {
    reference: 'haircut',
    basketContent: [{ reference: 'man', prestations: ['man_cut'] }],
    giftCard: GIFT_CARD,
    tipAmount: 500,
  },
  'Haircut being changed': {
    reference: 'haircut',
    basketContent: [{ reference: 'woman', prestations: ['woman_cut'] }],
    contentBefore: [...CUTS, { reference: 'man', prestations: ['man_cut'] }],
    previousTotalPrice: 15500,
    mode: 'modifyPrestations',
  },
  'Sports coaching, one session no longer sold': {
    reference: 'sports_coaching',
    basketContent: [
      { reference: 'at_home_coaching_60min', prestations: ['at_home_coaching_60min_fitness', 'gone'] },
    ],
    appointment: MORNING,
  },
  Beauty: {
    reference: 'beauty',
    basketContent: [{ reference: 'bodycare', prestations: ['manicure', 'hands_gel_nail_polish'] }],
    shouldShowMembershipCard: true,
    canSubscribeToMembership: true,
    setIsMembershipRequested: () => {},
  },
};

/**
 * The names taken out here would otherwise reach WellnessBasket through the spread of choices.
 */
const showBasket = ({ reference, contentBefore, giftCard, tipAmount, ...choices }: Choices) => {
  const universe = getUniverse(reference);
  const { basketContent, appointment = NO_SLOTS, promotion = NO_CODE } = choices;
  // Prices any content with the same appointment, code, gift card and tip, so that the earlier and
  // the new content of a booking differ by their items alone.
  const priceOf = (content: BasketContent) =>
    computeWellnessPrices({
      universe,
      zone: 1,
      basketContent: content,
      primaryAppointment: appointment.primary,
      minPriceSurchargeAccepted: true,
      promotion,
      giftCard,
      tipAmount,
      ...COMBO_PRICES,
    });
  const prices = priceOf(basketContent);
  const { basketContentWithPrices } = prices;
  // With contentBefore, the two priced contents are compared, the earlier one first; without it,
  // the priced content goes in as it is. Props before the spread are defaults: the mode is
  // "creation" unless an example sets "modifyPrestations".
  return (
    <WellnessBasket
      mode="creation"
      proChoices={[]}
      screenName="Prestations"
      hasMembership={false}
      shouldShowMembershipCard={false}
      {...choices}
      appointment={appointment}
      promotion={promotion}
      universe={universe}
      prices={prices}
      basketContentDuration={getBasketContentDuration(basketContent, universe)}
      basketContentWithPrices={
        contentBefore
          ? getComparedBasketCategories(
              priceOf(contentBefore).basketContentWithPrices,
              basketContentWithPrices,
            )
          : basketContentWithPrices
      }
    />
  );
};

export const WellnessBaskets = () => <Examples examples={EXAMPLES} show={showBasket} />;
