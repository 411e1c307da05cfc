import { setCurrentCountry } from '../country';
import { localDateTime } from '../dates/localDateTime';
import {
  DEFAULT_CHILDCARE_BASKET_PRICES,
  DEFAULT_CLEANING_BASKET_PRICES,
  DEFAULT_WELLNESS_BASKET_PRICES,
} from '../pricing/defaultPrices';
import type { BasketPrices } from '../pricing/types';
import type { BasketState } from './basketState';
import { buildBasketPotential } from './buildBasketPotential';
import { INITIAL_BASKET } from './initialBasket';

afterEach(() => setCurrentCountry('FR'));

const wellness = DEFAULT_WELLNESS_BASKET_PRICES;

/** The request body as the server receives it: JSON leaves out undefined fields. */
const send = (basket: Partial<BasketState>, prices: BasketPrices = wellness, hasMembership = false) =>
  JSON.parse(
    JSON.stringify(buildBasketPotential({ basket: { ...INITIAL_BASKET, ...basket }, prices, hasMembership })),
  );

it('sends null for a missing choice, and leaves out fields that the basket does not have', () => {
  const request = send({});
  expect(request).toMatchObject({
    appointment: '',
    other_disponibilities: '',
    pro_gender: null,
    appointment_near: null,
    closed_time_slots: '[]',
  });
  expect(Object.keys(request)).toEqual(
    expect.not.arrayContaining(['zip_code_submitted_at', 'has_pets', 'duration', 'stripe_payment_method_id']),
  );
});

it.each(['FR', 'GB'])('sends the current country: %s', (country) => {
  setCurrentCountry(country);
  expect(send({}).country_code).toBe(country);
});

it('numbers only the people who booked something', () => {
  const basketContent = [
    { reference: 'woman', prestations: ['woman_color', 'woman_shampoo'] },
    { reference: 'man', prestations: [] },
    { reference: 'man', prestations: ['man_cut'] },
  ];
  expect(send({ basketContent }).prestation_groups).toBe('0.woman_color,0.woman_shampoo,1.man_cut');
});

it("prefers the basket's answer about pets to the address's", () => {
  expect(send({ address: { zip_code: '75003', has_pets: true }, hasPets: false }).has_pets).toBe(false);
});

it('sends the closed time slots as a JSON string', () => {
  const all = [localDateTime('2026-07-07T10:30:00'), localDateTime('2026-07-07T11:00:00')];
  const request = send({ closedTimeSlots: { ...INITIAL_BASKET.closedTimeSlots, all } });
  expect(JSON.parse(request.closed_time_slots)).toEqual(['2026-07-07 10:30:00', '2026-07-07 11:00:00']);
});

describe('codes', () => {
  const prices = { ...wellness, totalPrice: 4000, promoValue: 700, giftValue: 500 };
  const giftCard = { code: 'GIFT', value: 500 };

  it.each([
    ['a gift card', '', { promo_code: '', promo_value: 500, gift_code: 'GIFT' }],
    [
      'only the promotion if there is also a gift card',
      'SUMMER',
      { promo_code: 'SUMMER', promo_value: 700, gift_code: '' },
    ],
  ])('sends %s', (_, code, expected) => {
    const promotion = { ...INITIAL_BASKET.promotion, code };
    expect(send({ giftCard, promotion }, prices)).toMatchObject({ ...expected, total_price: 4000 });
  });
});

it.each<[string, BasketPrices, number, number]>([
  [
    'the member price',
    {
      ...wellness,
      totalPrice: 4000,
      promoValue: 400,
      membership: { ...wellness.membership, totalPrice: 3500.5, promoValue: 350 },
    },
    3501,
    350,
  ],
  [
    'the usual price for childcare',
    { ...DEFAULT_CHILDCARE_BASKET_PRICES, totalPrice: 4000, promoValue: 400 },
    4000,
    400,
  ],
])('charges members %s', (_, prices, total_price, promo_value) => {
  expect(send({}, prices, true)).toMatchObject({ total_price, promo_value });
});

it('sends a cleaning without options as a single prestation', () => {
  const cleaningPrestation = { reference: 'spot_house_cleaning' } as BasketState['cleaningPrestation'];
  const request = send(
    { universe: 'cleaning', cleaningPrestation, cleaningPrestationOptions: [], duration: 120 },
    DEFAULT_CLEANING_BASKET_PRICES,
  );
  expect(request).toMatchObject({ prestation_groups: '0.spot_house_cleaning', duration: 120 });
});

describe('childcare', () => {
  const prices = { ...DEFAULT_CHILDCARE_BASKET_PRICES, totalPrice: 80000, weeklyTotalPrice: 20000.4 };
  const regularCare: Partial<BasketState> = {
    universe: 'childcare',
    basketContent: [{ reference: 'babysitting', prestations: ['recurring_childcare'] }],
    schedules: [
      { weekday: 'monday', starts_at: '16:30', ends_at: '19:00' },
      { weekday: 'wednesday', starts_at: '11:30', ends_at: '17:30' },
    ],
    availabilities: 'From September',
  };

  it('requests recurring childcare per week', () => {
    const request = send(regularCare, prices);
    expect(request).toMatchObject({ duration: 510, total_price: 20000, availabilities: 'From September' });
    expect(request).not.toHaveProperty('marital_status');
  });

  it('sends the income level only if the family gave it', () => {
    const childcareAllowanceParams = { maritalStatus: 'single', incomeLevel: 'low' } as const;
    const request = send({ ...regularCare, childcareAllowanceParams }, prices);
    expect(request).toMatchObject({ marital_status: 'single', income_level: 'low' });
  });
});
