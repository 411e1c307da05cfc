import { cleanup } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { BookingType } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import type { ReactElement } from 'react';
import { cleaningPrestations } from '@/data/endpoints/cleaningPrestations';
import { getBooking } from '@/data/endpoints/getBooking';
import { promotions } from '@/data/endpoints/promotions';
import { universes } from '@/data/endpoints/universes';
import { actions } from '@/data/store/actions';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { expandAll, readTexts } from '@/testing/readTexts';
import { BookingBasket } from './BookingBasket';

const HOMES = {
  FR: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009' },
  GB: { address: '1 Upper Street, London', zip_code: 'N1 0PQ' },
};

const WEEKDAY = '2027-03-10 14:00:00';
const EVENING = '2027-03-10 21:00:00';
const SUNDAY = '2027-03-21 14:00:00';
const EASTER_MONDAY = '2027-03-29 14:00:00';

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-03-02T09:00:00Z'));
  await openPhone();
});
afterEach(async () => {
  await closePhone();
  jest.restoreAllMocks();
});

const signIn = async (customer: typeof CAMILLE) => {
  await store.dispatch(actions.users.signin(customer));
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
};

const fillBasket = async (basket: Partial<BasketState>, time: string, code: string) => {
  const { country_code: country = 'FR' } = store.getState().users.current ?? {};
  const promotion =
    code && (await promotions.check({ code, universe: String(basket.universe), total_price: 9000 }));
  const primary = localDateTime(time);
  const payload = {
    zone: 1,
    address: HOMES[country],
    minPriceSurchargeAccepted: true,
    appointment: { primary, secondary: [] },
    appointmentDate: primary,
    paymentInfos: { stripePaymentMethodId: 'pm_1' },
    ...(promotion && { promotion }),
    ...basket,
  };
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload });
};

/** A cleaning with an option, as the marketplace offers it. */
const chooseCleaning = async (
  reference: string,
  weekly_recurrence: number,
): Promise<Partial<BasketState>> => {
  const inZone = { universeReference: 'cleaning', zone: 1 };
  const [{ data: cleanings }, { data: options }] = await Promise.all([
    cleaningPrestations.getAll(inZone),
    cleaningPrestations.getOptions(reference, inZone),
  ]);
  const cleaningPrestation = cleanings.find((cleaning) => cleaning.reference === reference);
  return {
    universe: 'cleaning',
    cleaningPrestation,
    cleaningPrestationOptions: options.slice(0, 2),
    duration: 150,
    weekly_recurrence,
  };
};

const book = async () => {
  const { public_id } = await store.dispatch(actions.basket.createPotential(store.getState()));
  return public_id;
};

const AMOUNT = /^[-\s]*[€£][\d.,]+/;

/** All texts down to the last amount: the services, the surcharges, the reductions and the total. */
const readPrices = async (basket: ReactElement) => {
  await openMainStack(store, { Recap: () => basket });
  await expandAll();
  const texts = readTexts();
  await cleanup();
  return texts.slice(0, texts.findLastIndex((text) => AMOUNT.test(text)) + 1);
};

const readBookedPrices = async (type: BookingType, id: string) => {
  const booking = bookingMapper((await getBooking(type, id)).data);
  const universe = await universes.getAtDate({ reference: booking.universe, date: localDateTime() });
  return readPrices(<BookingBasket booking={booking} universe={universe} />);
};

const services = (universe: UniverseReference, content: Record<string, string[]>): Partial<BasketState> => ({
  universe,
  basketContent: Object.entries(content).map(([reference, prestations]) => ({ reference, prestations })),
});

const CHILDREN = { childrenParams: { childrenCount: 2, youngestChildAge: 'between_3_and_6' } } as const;
const MASSAGES = services('massage', {
  massage_man: ['thai_massage_man_60'],
  massage_woman: ['face_care_scrub'],
});
const COLOUR = services('haircut', {
  woman: ['woman_streaks', 'woman_shampoo', 'haircare_patina', 'woman_cut'],
  man: ['man_beard'],
});
const MANICURE = services('beauty', { bodycare: ['manicure'] });
const BABYSITTING = {
  ...services('childcare', { babysitting: ['babysitting_day'] }),
  ...CHILDREN,
  duration: 150,
};
const REGULAR_CHILDCARE: Partial<BasketState> = {
  ...services('childcare', { babysitting: ['recurring_childcare'] }),
  ...CHILDREN,
  childcareAllowanceParams: { maritalStatus: 'couple', incomeLevel: 'high' },
  schedules: [
    { weekday: 'monday', starts_at: '16:30', ends_at: '19:15' },
    { weekday: 'wednesday', starts_at: '08:00', ends_at: '12:20' },
  ],
};

it.each<[string, typeof CAMILLE, Partial<BasketState> | [string, number], string, string]>([
  ['a member’s massages in the evening', CAMILLE, MASSAGES, EVENING, 'SPRING20'],
  ['massages without the club', OLIVER, MASSAGES, WEEKDAY, 'WELCOME10'],
  [
    'a haircut that comes with the club',
    OLIVER,
    { ...COLOUR, isMembershipRequested: true },
    EASTER_MONDAY,
    '',
  ],
  ['a member’s haircut', CAMILLE, COLOUR, WEEKDAY, 'WELCOME10'],
  ['a manicure below the minimum price', OLIVER, MANICURE, EVENING, 'SPRING20'],
  ['babysitting on a Sunday', CAMILLE, BABYSITTING, SUNDAY, 'SPRING20'],
  ['regular childcare with an allowance', CAMILLE, REGULAR_CHILDCARE, WEEKDAY, ''],
  ['a regular cleaning on Sundays', CAMILLE, ['recurring_house_cleaning', 1], SUNDAY, 'CLEAN5'],
  ['a member’s cleaning', CAMILLE, ['spot_house_cleaning', 0], WEEKDAY, 'SPRING20'],
  ['a British cleaning', OLIVER, ['spot_house_cleaning', 0], EASTER_MONDAY, 'CLEAN5'],
])('shows the same prices before and after the booking of %s', async (_, customer, basket, time, code) => {
  await signIn(customer);
  await fillBasket(Array.isArray(basket) ? await chooseCleaning(...basket) : basket, time, code);
  const prices = await readPrices(<Basket />);
  expect(prices.length).toBeGreaterThan(5);
  const id = await book();
  expect(await readBookedPrices('potential', id)).toEqual(prices);
  const [push] = marketplace.state.events.proAccepts(id);
  expect(await readBookedPrices('order', push?.id ?? '')).toEqual(prices);
});
