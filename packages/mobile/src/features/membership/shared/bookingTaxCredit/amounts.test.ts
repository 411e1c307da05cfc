import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { setCurrentCountry } from '@tolvik/common/country';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getText } from './DeactivateInstantTaxCreditModal';
import { formatPriceForItc } from './InstantTaxCredit';

setI18nConfig({ translations: mobile, locale: 'en' });
setCurrentCountry('FR');

it.each<[string, Partial<Booking>, string, string]>([
  ['a single cleaning', { weekly_recurrence: 0 }, '€30.00', 'charged €60.00 the day after the session.'],
  ['a regular cleaning', {}, '€30.00/session', 'from now on. You will be charged €60.00'],
  ['regular childcare', { universe: 'childcare' }, '€30.00/week', 'charged €60.00 each week.'],
])('shows the price of %s with and without the tax credit', (_, care, withCredit, without) => {
  const booking = { ...cleaningOrder, total_price: 6000, total_price_after_itc: 3000, ...care } as Booking;
  expect(formatPriceForItc(booking)).toBe(withCredit);
  expect(getText(booking)).toContain(without);
});
