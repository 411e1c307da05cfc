import { cleaningOrder, haircutPotential, homeInParis } from '../bookings/booking.fixture';
import { DEFAULT_CLEANING_BASKET_PRICES, DEFAULT_WELLNESS_BASKET_PRICES } from '../pricing/defaultPrices';
import { createUniverse } from '../pricing/universe.fixture';
import { createBasketFromBooking, createCleaningBasketFromBooking } from './basketFromBooking';
import { buildBasketPotential } from './buildBasketPotential';
import { INITIAL_BASKET } from './initialBasket';

const haircut = createUniverse('haircut', {
  man: [{ reference: 'man_cut', prices: 3000 }],
  woman: [
    { reference: 'woman_color', prices: 3000 },
    { reference: 'woman_shampoo', prices: 3000 },
    { reference: 'woman_cut', prices: 3000 },
  ],
});

it('turns a booked haircut back into the same request', () => {
  const basket = { ...INITIAL_BASKET, ...createBasketFromBooking(haircutPotential, haircut) };
  const request = buildBasketPotential({
    basket,
    prices: DEFAULT_WELLNESS_BASKET_PRICES,
    hasMembership: false,
  });
  expect(request).toMatchObject({
    ...homeInParis,
    universe: 'haircut',
    zone: 2,
    prestation_groups: '0.woman_color,0.woman_shampoo,1.woman_cut',
    appointment: '2026-07-07 10:30:00',
    other_disponibilities: '2026-07-08 11:00:00,2026-07-08 18:30:00',
    weekly_recurrence: null,
    comments: 'Ring twice',
    pro_gender: 'woman',
    has_pets: true,
    promo_code: 'SUMMER',
    gift_code: '',
  });
});

it('turns a booked cleaning back into the same request', () => {
  const basket = {
    ...INITIAL_BASKET,
    universe: cleaningOrder.universe,
    ...createCleaningBasketFromBooking(cleaningOrder),
  };
  const request = buildBasketPotential({
    basket,
    prices: DEFAULT_CLEANING_BASKET_PRICES,
    hasMembership: false,
  });
  expect(request).toMatchObject({
    ...homeInParis,
    universe: 'cleaning',
    zone: 1,
    prestation_groups: '0.recurring_house_cleaning,0.ironing,0.house_cleaning_products',
    appointment: '2026-07-13 09:00:00',
    other_disponibilities: '2026-07-13 14:00:00',
    duration: 180,
    weekly_recurrence: 0.5,
    comments: '',
    pro_gender: 'dont_care',
    has_pets: false,
    promo_code: '',
    gift_code: 'GIFT50',
  });
});
