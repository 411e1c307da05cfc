import { memberPrice, priceInZone, tariffOf } from '../records/catalogue/prices.ts';
import { isPaidByTheHour } from './paidByTheHour.ts';
import type { BookingDetails } from './records.ts';
import { findService } from './services.ts';
import { surchargeOf } from './surcharge.ts';

/** The price of a booking on a given day, without promotions. */
export const priceOf = (details: BookingDetails, day: string) => {
  const { universe, country_code: country, zone, duration, has_membership } = details;
  const tariff = tariffOf(country, day);
  // Members of the club pay less for everything except childcare.
  const isForMembers = has_membership && universe !== 'childcare';
  const basePrice = details.prestations.flat().reduce((total, reference) => {
    const service = findService(details, reference);
    if (!service) return total;
    const price = isForMembers ? (service.memberPrice ?? memberPrice(service.price)) : service.price;
    return total + priceInZone(price, zone, tariff);
  }, 0);
  const price = isPaidByTheHour(details) ? Math.round((basePrice * (duration ?? 60)) / 60) : basePrice;
  return price + surchargeOf(details);
};
