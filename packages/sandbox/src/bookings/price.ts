import { dayOf, weekday } from '../clock.ts';
import { findOffer } from '../records/catalogue/catalogue.ts';
import { COMBOS, MEMBER_COMBOS } from '../records/catalogue/combos.ts';
import { memberPrice, minimumPriceOf, priceInZone, tariffOf } from '../records/catalogue/prices.ts';
import { holidays } from '../records/holidays.ts';
import { isPaidByTheHour, priceAfterTaxCredit } from './paidByTheHour.ts';
import type { BookingDetails } from './records.ts';
import { findService } from './services.ts';
import { isRecurringChildcare } from './stages.ts';

/** Members of the club pay less for everything except childcare. */
export const isForMembers = ({ has_membership, universe }: BookingDetails) =>
  Boolean(has_membership) && universe !== 'childcare';

/** How much less a service costs because the same person also books a matching one. */
const comboReduction = (reference: string, person: string[], details: BookingDetails) => {
  const combos = isForMembers(details) ? MEMBER_COMBOS : COMBOS;
  const combo = combos.find(({ prestations }) => prestations.includes(reference));
  const isPartner = (other: string) =>
    combo?.combo_with?.includes(other) ||
    (combo?.combo_include_complex_prestations && findService(details, other)?.complex);
  return combo && person.some(isPartner) ? -combo.price_adjustment : 0;
};

/** The price of all services: of an hour if they are paid by the hour. */
const servicesPrice = (details: BookingDetails, day: string) => {
  const tariff = tariffOf(details.country_code, day);
  const priceFor = (reference: string, person: string[]) => {
    const service = findService(details, reference);
    if (!service) return 0;
    const price = isForMembers(details) ? (service.memberPrice ?? memberPrice(service.price)) : service.price;
    return priceInZone(price, details.zone, tariff) - comboReduction(reference, person, details);
  };
  return details.prestations
    .flatMap((person) => person.map((reference) => priceFor(reference, person)))
    .reduce((total, price) => total + price, 0);
};

const minimumPrice = (details: BookingDetails, day: string) => {
  const { country_code: country, universe } = details;
  const minimum = minimumPriceOf(findOffer(country, universe), tariffOf(country, day)) ?? 0;
  return isForMembers(details) ? memberPrice(minimum) : minimum;
};

/** The value of the promotion and the gift card. Childcare accepts no gift cards. */
const reductionOf = ({ universe, promotion, gift_value }: BookingDetails, price: number, hours: number) => {
  const { amount = 0, calculation_type } = promotion ?? {};
  const giftValue = universe === 'childcare' ? 0 : (gift_value ?? 0);
  if (calculation_type === 'per_hour') return amount * hours + giftValue;
  return (calculation_type === 'percent' ? Math.floor((amount * price) / 100) : amount) + giftValue;
};

const HOURLY_SURCHARGE = 500;
const SESSION_SURCHARGE = 1000;
const MEMBER_SESSION_SURCHARGE = 750;

const isDayOff = (country: BookingDetails['country_code'], day: string) =>
  (country === 'FR' && weekday(day) === 0) || holidays(country, day).includes(day);

/** Childcare costs the same in the evening as during the day. */
const isEarlyOrLate = (universe: BookingDetails['universe'], time: string) =>
  universe !== 'childcare' && (time < '08:00' || time >= '20:00');

/** The surcharge for Sundays, holidays, early mornings and evenings. Regular childcare has none. */
export const surchargeOf = (details: BookingDetails) => {
  const { universe, country_code: country, appointment, duration, has_membership } = details;
  if (!appointment || isRecurringChildcare(details)) return 0;
  if (!isDayOff(country, dayOf(appointment)) && !isEarlyOrLate(universe, appointment.slice(11))) return 0;
  if (isPaidByTheHour(details)) return (HOURLY_SURCHARGE * (duration ?? 60)) / 60;
  return has_membership ? MEMBER_SESSION_SURCHARGE : SESSION_SURCHARGE;
};

/** What the customer pays for a booking, by the price list of the given day. */
const priceOf = (details: BookingDetails, day: string) => {
  const hours = isPaidByTheHour(details) ? (details.duration ?? 60) / 60 : 0;
  const services = servicesPrice(details, day) * (hours || 1);
  const price = Math.max(services + surchargeOf(details), minimumPrice(details, day));
  return Math.max(Math.round(price - reductionOf(details, price, hours)), 0);
};

/** Applies the price list of the day of the request. */
export const pricedOn = (details: BookingDetails, day: string): BookingDetails => {
  const priced = { ...details, total_price: priceOf(details, day) };
  return { ...priced, total_price_after_itc: priceAfterTaxCredit(priced) };
};
