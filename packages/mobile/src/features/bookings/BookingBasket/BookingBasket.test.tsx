import { fireEvent, render, screen } from '@testing-library/react-native';
import {
  cleaningOption,
  cleaningOrder,
  haircutPotential,
  homeInParis,
  regularCleaning,
} from '@tolvik/common/bookings/booking.fixture';
import type { Booking, PotentialRecord } from '@tolvik/common/bookings/types';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import type { BookingProChoice } from '@tolvik/common/pros/types';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { expandAll, readTexts } from '@/testing/readTexts';
import { withProviders } from '@/testing/withProviders';
import { BookingBasket } from './BookingBasket';
import type { DisplayMode } from './bookedBasketProps';

const UNIVERSES = {
  cleaning: createUniverse('cleaning', {}, { weekly_recurrences: { weekly: 1, biweekly: 0.5 } }),
  massage: createUniverse(
    'massage',
    { woman: [{ reference: 'hands', prices: 1550, member_prices: 1150, duration: 30 }] },
    { minimum_price: 4900, membership_minimum_price: 3700 },
  ),
  childcare: createUniverse('childcare', { care: [{ reference: 'recurring_childcare', prices: 2400 }] }),
};

const proChoice = (first_name: string, choice: BookingProChoice['choice']) =>
  ({ choice, pro: { id: first_name.length, first_name } }) as BookingProChoice;

beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

const renderBasket = async (booking: Booking, displayMode?: DisplayMode) => {
  const universe = UNIVERSES[booking.universe as keyof typeof UNIVERSES];
  await render(
    <BookingBasket booking={booking} universe={universe} displayMode={displayMode} />,
    withProviders(),
  );
  await expandAll();
  return readTexts();
};

describe('a cleaning', () => {
  const request: PotentialRecord = {
    ...haircutPotential,
    universe: 'cleaning',
    prestations_with_options: [{ prestation: regularCleaning, options: [cleaningOption('oven')] }],
    duration: 120,
    weekly_recurrence: 1,
    has_membership: true,
    gift_code: 'GIFT',
    gift_value: 500,
    pro_choices: [proChoice('Ana', 'only'), proChoice('Bo', 'only'), proChoice('Cy', 'except')],
  };
  const pros = ['2 pros selected', 'Ana or Bo. If they are not available, we will get back to you.'];

  it.each<[DisplayMode, string, string, string[]]>([
    [
      'multiple',
      '€20.50/session',
      'First appointment on Tue 7 Jul at 10:30, then every Tuesday',
      [expect.stringMatching(/^You book regular cleaning\..* free subscription .* €9.90\/month/)],
    ],
    ['single', '€20.50', 'Tue 7 Jul at 10:30', []],
  ])(
    'shows the price, the appointment and the membership in the mode "%s"',
    async (displayMode, price, appointment, membership) => {
      const texts = await renderBasket(request, displayMode);
      expect(texts).toEqual(expect.arrayContaining(['Once per week', 'For 2h', 'oven', price, appointment]));
      expect(texts.join()).toContain(
        'Reductions,Club Tolvik,-€6.00,Promo code,-€10.00,Gift card,-€5.00,Total',
      );
      expect(texts.slice(texts.indexOf('18:30') + 1)).toEqual([...pros, ...membership]);
    },
  );

  it('promises no free subscription for a cancelled request', async () => {
    const texts = await renderBasket({ ...request, stage: 'Cancelled' }, 'multiple');
    expect(texts.join()).not.toContain('subscription');
  });

  it('still shows the address, the date and the pros without a prestation', async () => {
    const texts = await renderBasket({ ...request, prestations_with_options: [] });
    expect(texts.slice(0, 3)).toEqual([
      homeInParis.address,
      homeInParis.address_details,
      'Tue 7 Jul at 10:30',
    ]);
    expect(texts.slice(-2)).toEqual(pros);
  });

  it('hides the requested pros after a pro has accepted', async () => {
    const texts = await renderBasket({ ...cleaningOrder, pro_choices: request.pro_choices });
    expect(texts).not.toContain(pros[0]);
  });
});

describe('a massage', () => {
  const massage: PotentialRecord = {
    ...haircutPotential,
    universe: 'massage',
    prestations: [['hands']],
    promotion: null,
  };

  it.each([
    [true, ['-25%', 'Club Tolvik', '-€12.00', 'Total', '€37.00', 'Service fee included']],
    [false, ['Total', '€49.50', 'Service fee included']],
  ])('includes the surcharge up to the minimum price, for a member: %s', async (has_membership, total) => {
    const texts = await renderBasket({ ...massage, has_membership, total_price: 4950 });
    const start = texts.indexOf('€15.50');
    expect(texts.slice(start, start + 4 + total.length)).toEqual([
      ...['€15.50', 'Surcharge', 'Min. basket surcharge', '€33.50'],
      ...total,
    ]);
    expect(texts.at(-1)).toMatch(has_membership ? /You are saving €12.00 with the Tolvik Club/ : /18:30/);
  });

  it.each<[string, Partial<PotentialRecord>]>([
    ['services that are no longer sold', { prestations: [['feet']] }],
    ['a request that found no pro', { stage: 'No Pros' }],
  ])('shows no club saving for %s', async (_, change) => {
    const texts = await renderBasket({ ...massage, ...change, has_membership: true });
    expect(texts.join()).not.toContain('You are saving');
  });
});

describe('regular childcare', () => {
  const care: Booking = {
    ...haircutPotential,
    universe: 'childcare',
    prestations: [['recurring_childcare']],
    with_car: true,
    with_cleaning: false,
    with_homework: true,
    monthly_user_price: 12300,
    schedules: [{ weekday: 'monday', starts_at: '16:00', ends_at: '18:00' }],
    children_count: 1,
  };

  it('shows the monthly budget and the criteria for the nanny', async () => {
    const texts = await renderBasket(care);
    expect(texts.join()).toContain('Estimated monthly budget,€123.00');
    expect(texts.filter((text) => text !== '•')).toEqual(
      expect.arrayContaining([
        ...['5 required options', 'Is near you', 'With verified references', 'Has a car'],
        ...['Can help with homework', 'Other option:  Ring twice'],
      ]),
    );
    await fireEvent.press(screen.getByRole('button', { name: 'Have information about Has a car' }));
    expect(screen.getByText('Nanny with a vehicle')).toBeVisible();
  });

  it('does not count a blank comment as a criterion', async () => {
    expect(await renderBasket({ ...care, comments: '  ' })).toContain('4 required options');
  });
});
