import { cleaningOption, regularCleaning } from '../bookings/booking.fixture';
import { CLEANING_PRODUCTS, CLEANING_RECURRING, CLEANING_SPOT } from '../catalogue/references';
import { type Country, setCurrentCountry } from '../country';
import { localDateTime } from '../dates/localDateTime';
import { computeCleaningPrices } from './computeCleaningPrices';
import { computeNewCleaningPrices } from './computeNewCleaningPrices';
import type { HourlyAppointment } from './types';
import { createUniverse } from './universe.fixture';

const universe = createUniverse('cleaning', {
  recurring: [
    { reference: CLEANING_RECURRING, prices: 2501, member_prices: 2001 },
    { reference: CLEANING_PRODUCTS, prices: [[1, 300]] },
  ],
});
type Case = Omit<HourlyAppointment, 'universe'>;
const EARLY = localDateTime('2026-07-01T07:30:00');
const giftCard = { code: 'GIFT', value: 1000 };

afterEach(() => setCurrentCountry('FR'));

describe('with the prices of the chosen prestation', () => {
  const pricing = {
    user_price: 2500,
    user_price_after_tax: 1250,
    member_price: 2000,
    member_price_after_tax: 1000,
  };
  const ironing = { ...cleaningOption('ironing'), pricing: { user_price: 300, member_price: 200 } };
  const price = (appointment: Case, hourlyPricing = pricing) =>
    computeNewCleaningPrices({
      universe,
      cleaningPrestation: { ...regularCleaning, pricing: hourlyPricing },
      cleaningPrestationOptions: [ironing],
      ...appointment,
    });

  it.each<[string, Case, standard: object, member: object]>([
    [
      'charges two hours but shows the price of one, until the duration is chosen',
      {},
      {
        hourlyPrice: 2800,
        totalPrice: 5600,
        totalPriceToShow: 2800,
        totalPriceAfterTax: 1400,
        taxAmount: 1400,
      },
      {
        hourlyPrice: 2200,
        totalPrice: 4400,
        totalPriceToShow: 2200,
        hourlyPriceReduction: 600,
        reduction: 1200,
      },
    ],
    [
      'adds a surcharge for each hour',
      { duration: 180, primaryAppointment: EARLY },
      {
        hourlyPriceSurcharge: 500,
        appointmentSurcharge: 1500,
        appointmentSurchargeReason: 'before_8am',
        totalHourlyPrice: 3300,
        totalPrice: 9900,
        totalPriceToShow: 9900,
        totalPriceAfterTax: 4950,
      },
      { totalPrice: 8100, reduction: 1800 },
    ],
    [
      'subtracts an hourly promotion from each hour',
      { duration: 120, promotion: { amount: 300, calculation_type: 'per_hour' } },
      { promoValue: 600, totalHourlyPrice: 2500, totalPrice: 5000 },
      { promoValue: 600, totalHourlyPrice: 1900, totalPrice: 3800 },
    ],
    [
      'subtracts a percentage from the total',
      { duration: 120, promotion: { amount: 15, calculation_type: 'percent' } },
      { promoValue: 840, totalHourlyPrice: 2800, totalPrice: 4760 },
      { promoValue: 660, totalHourlyPrice: 2200, totalPrice: 3740 },
    ],
    [
      'gives no tax credit on the hourly price with a gift card',
      { giftCard },
      {
        giftValue: 1000,
        totalPrice: 4600,
        totalHourlyPriceAfterTax: 2800,
        totalPriceAfterTax: 2800,
        taxAmount: 0,
      },
      { totalPrice: 3400, taxAmount: 0 },
    ],
    [
      'gives a tax credit on the total with a gift card, and leaves out the tip',
      { duration: 120, giftCard, tipAmount: 500 },
      { totalPrice: 4600, totalPriceAfterTax: 2300, taxAmount: 2300, tipAmount: 500 },
      { totalPrice: 3400, totalPriceAfterTax: 1700 },
    ],
  ])('%s', (_, appointment, standard, member) => {
    const prices = price(appointment);
    expect(prices).toMatchObject(standard);
    expect(prices.membership).toMatchObject(member);
  });

  it('gives no tax credit on the options of a free prestation', () => {
    const free = { user_price: 0, user_price_after_tax: 0, member_price: 0, member_price_after_tax: 0 };
    expect(price({ duration: 120 }, free)).toMatchObject({
      totalPrice: 600,
      totalPriceAfterTax: 600,
      totalHourlyPriceAfterTax: 300,
      taxAmount: 0,
    });
  });
});

describe('with the prices of the catalogue', () => {
  it.each<[string, Country, string[], Case, standard: object]>([
    [
      'rounds the tax credit and the rest to pay each on its own',
      'FR',
      [CLEANING_RECURRING],
      { duration: 60 },
      { totalPrice: 2501, totalPriceAfterTax: 1251, taxAmount: 1251 },
    ],
    [
      'gives no tax credit in the United Kingdom',
      'GB',
      [CLEANING_RECURRING],
      { duration: 60 },
      { totalPrice: 2501, totalPriceAfterTax: 2501, totalHourlyPriceAfterTax: 2501, taxAmount: 0 },
    ],
    [
      'gives no tax credit on the hourly price with a gift card',
      'FR',
      [CLEANING_RECURRING, CLEANING_PRODUCTS],
      { giftCard },
      { hourlyPrice: 2801, totalPrice: 4602, totalPriceToShow: 2801, totalPriceAfterTax: 2801, taxAmount: 0 },
    ],
    [
      'adds no surcharge to an empty basket',
      'FR',
      [],
      { primaryAppointment: EARLY, promotion: { amount: 500, calculation_type: 'fixed' } },
      { appointmentSurcharge: 0, promoValue: 500, totalPrice: 0, totalPriceToShow: 0, taxAmount: 0 },
    ],
  ])('%s', (_, country, prestations, appointment, standard) => {
    setCurrentCountry(country);
    const basketContent = [{ reference: 'recurring', prestations }];
    expect(computeCleaningPrices({ universe, zone: 1, basketContent, ...appointment })).toMatchObject(
      standard,
    );
  });

  it('gives members a lower price for the cleaning, but not for the products', () => {
    const basketContent = [{ reference: 'recurring', prestations: [CLEANING_RECURRING, CLEANING_PRODUCTS] }];
    const prices = computeCleaningPrices({ universe, zone: 1, basketContent, duration: 120 });
    expect(prices).toMatchObject({ prestationHourlyPrice: 2501, productPrestationHourlyPrice: 300 });
    expect(prices.membership).toMatchObject({
      prestationHourlyPrice: 2001,
      productPrestationHourlyPrice: 300,
      hourlyPriceReduction: 500,
      reduction: 1000,
      totalPrice: 4602,
    });
  });

  it('charges members the usual price without a member price', () => {
    const cleaning = createUniverse('cleaning', { spot: [{ reference: CLEANING_SPOT, prices: 2900 }] });
    const basketContent = [{ reference: 'spot', prestations: [CLEANING_SPOT] }];
    const { membership } = computeCleaningPrices({
      universe: cleaning,
      zone: 1,
      basketContent,
      duration: 60,
    });
    expect(membership).toMatchObject({ totalPrice: 2900, reduction: 0 });
  });
});
