import { fireEvent, render, screen } from '@testing-library/react-native';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { DEFAULT_CLEANING_BASKET_PRICES } from '@tolvik/common/pricing/defaultPrices';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { withProviders } from '@/testing/withProviders';
import { MembershipCard } from './cleaning/MembershipCard';

const { membership } = DEFAULT_CLEANING_BASKET_PRICES;
const prices = {
  ...DEFAULT_CLEANING_BASKET_PRICES,
  membership: { ...membership, reduction: 900, hourlyPriceReduction: 300 },
};
const spotCleaning = { ...regularCleaning, title: 'One-off Cleaning', is_recurrent: false };
const paid = { membership: { origin: 'paid' } } as User;
const card = {
  universeReference: 'cleaning',
  screenName: 'CleaningDuration',
  mode: 'creation',
  isMembershipRequested: false,
  cleaningPrestation: spotCleaning,
  prices,
} as const;

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it.each([
  ['a customer who is not a member', {}, 'Save €3/h with the Tolvik Club. €9.90/month, cancel at any time.'],
  [
    'a customer who wants to join, once the duration is chosen',
    { isMembershipRequested: true, duration: 180 },
    '🥳 You save €9.00 with the Tolvik Club. Congratulations! €9.90/month, cancel at any time.',
  ],
  ['a member', { user: paid }, '🥳 You are saving €3/h on your one-off cleaning with Tolvik Club. Congrats!'],
  [
    'a member who books a regular cleaning',
    { user: paid, cleaningPrestation: { ...regularCleaning, title: 'Regular cleaning' } },
    '🥳 By booking regular cleaning, your Tolvik Club subscription is now free. Enjoy! (value: €9.90/month).',
  ],
])('shows the savings for %s', async (_, customer, sentence) => {
  // In this mode the name of the club is plain text instead of a link.
  await render(<MembershipCard {...card} {...customer} mode="modification" />, withProviders());
  expect(screen.root).toHaveTextContent(sentence);
});

it('lets the customer select the membership, deselect it, and open the paywall', async () => {
  resetStandIns();
  const join = jest.fn();
  const openPaywall = jest.fn();
  const actions = { setIsMembershipRequested: join, openMembershipPaywall: openPaywall };
  await render(<MembershipCard {...card} {...actions} canSubscribeToMembership />, withProviders());
  await fireEvent.press(screen.getByRole('switch'));
  expect(join).toHaveBeenCalledWith(true);
  await screen.rerender(
    <MembershipCard {...card} {...actions} canSubscribeToMembership isMembershipRequested />,
  );
  await fireEvent.press(screen.getByRole('switch'));
  expect(join).toHaveBeenLastCalledWith(false);
  await fireEvent.press(screen.getByText('the Tolvik Club'));
  expect(openPaywall).toHaveBeenCalledTimes(1);
  expect(standIns.calls.filter(({ service }) => service === 'analytics')).toHaveLength(3);
});
