/*
 * Shows the membership cards of cleaning and wellness baskets in their various states. Both
 * functions compute prices from the catalogue and show cards with the membership requested or not.
 * CleaningCards also varies the customer, while WellnessCards varies the basket content and adds a
 * card for a member.
 */
import { computePrices } from '@tolvik/common/pricing/computePrices';
import { computeWellnessPrices } from '@tolvik/common/pricing/computeWellnessPrices';
import type { Membership, UserRecord } from '@tolvik/common/user';
import { View } from 'react-native';
import { MembershipCard as CleaningCard } from '@/features/basket/shared/MembershipCard/cleaning/MembershipCard';
import type { MembershipCardProps } from '@/features/basket/shared/MembershipCard/membershipCardProps';
import { MembershipCard as WellnessCard } from '@/features/basket/shared/MembershipCard/wellness/MembershipCard';
import { AppProviders } from './AppProviders';
import { COMBO_PRICES, getCleaning, getUniverse } from './catalogue';

/**
 * Only the membership is filled in: the cast hides from the type checker that the user has no
 * other fields.
 */
const joined = (origin: Membership['origin']) => ({ membership: { origin } }) as UserRecord;

const MEMBERS = { nobody: undefined, subscriber: joined('paid'), 'regular customer': joined('recurrent') };
const IS_REQUESTED = [false, true];

/**
 * Callers spread this first, so that a prop after it, such as canSubscribeToMembership, replaces
 * the one from here.
 */
const getCard = (isMembershipRequested: boolean): MembershipCardProps => ({
  isMembershipRequested,
  canSubscribeToMembership: true,
  setIsMembershipRequested: () => {},
  mode: 'creation',
  screenName: 'Prestations',
});

function CleaningCards() {
  const cleanings = ['recurring_house_cleaning', 'spot_house_cleaning'].map(getCleaning);
  // Each cleaning gives six cards: three customers, each with the membership requested or not.
  return cleanings.flatMap((cleaningPrestation) => {
    const prices = computePrices({
      universe: getUniverse('cleaning'),
      zone: 1,
      basketContent: [],
      cleaningPrestation,
    });
    // Subscribing is possible only for "nobody", the entry without a user, and only if the
    // cleaning isn't recurrent.
    return Object.entries(MEMBERS).flatMap(([name, user]) =>
      IS_REQUESTED.map((isRequested) =>
        prices.kind === 'cleaning' ? (
          <CleaningCard
            key={`${name} ${isRequested}`}
            {...getCard(isRequested)}
            canSubscribeToMembership={!user && !cleaningPrestation.is_recurrent}
            user={user}
            universeReference="cleaning"
            prices={prices}
            cleaningPrestation={cleaningPrestation}
          />
        ) : null,
      ),
    );
  });
}

function WellnessCards() {
  const universe = getUniverse('haircut');
  // An empty basket, then one with a single cut. Their lengths, 0 and 1, start the keys below, so
  // a further content needs another length.
  const contents = [[], [{ reference: 'woman', prestations: ['woman_cut'] }]];
  return contents.flatMap((basketContent) => {
    const prices = computeWellnessPrices({ universe, zone: 1, basketContent, ...COMBO_PRICES });
    const basket = { universe, basketContent, prices };
    const key = basketContent.length;
    // Three cards for each content: two without a user, then one for a paid member, who can't
    // subscribe again.
    return [
      ...IS_REQUESTED.map((isRequested) => (
        <WellnessCard key={`${key} ${isRequested}`} {...getCard(isRequested)} {...basket} />
      )),
      <WellnessCard
        key={`${key} member`}
        {...getCard(true)}
        {...basket}
        canSubscribeToMembership={false}
        user={joined('paid')}
      />,
    ];
  });
}

/** The club's card in the basket, for members and for other customers. */
export const MembershipCards = () => (
  <AppProviders>
    <View style={{ gap: 20 }}>
      <CleaningCards />
      <WellnessCards />
    </View>
  </AppProviders>
);
