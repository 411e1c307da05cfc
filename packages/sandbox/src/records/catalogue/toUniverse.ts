/*
 * Converts the offer of a universe to the API format for one country and day. `toUniverse` picks
 * the tariff once and hands it down through categories to services, where amounts in cents become
 * prices by zone. The day affects prices and holidays, while the earliest appointment is counted
 * from the current time.
 */
import type { Prestation, Universe, UniverseCategory } from '@tolvik/common/catalogue/types';
import type { Country } from '@tolvik/common/country';
import { addTime, dayOf, nextHalfHour, now, today } from '../../clock.ts';
import { type Multilingual, sandboxUrl, text } from '../../http/text.ts';
import { holidays } from '../holidays.ts';
import { ZONES } from '../zones.ts';
import type { CategoryOffer, Service, SubcategoryOffer, UniverseOffer } from './offer.ts';
import { byZone, memberPrice, minimumPriceOf, type Tariff, tariffOf } from './prices.ts';

const pictureOf = (name: string) => sandboxUrl(`/pictures/catalogue/${name}.png`);

/**
 * Takes the subcategory too, as the fallback for the picture and the included text. A member price
 * stated on the service wins over the computed 75%, and both are converted by zone afterwards.
 */
const toPrestation = (
  offer: Service,
  subcategory: SubcategoryOffer,
  tariff: Tariff,
): Multilingual<Prestation> => {
  const { reference, title, subtitle, minutes, price, popular, bonus, complex, kinds } = offer;
  return {
    reference,
    title,
    subtitle,
    image_url: pictureOf(offer.picture ?? subcategory.picture),
    duration: minutes,
    prices: byZone(price, tariff),
    member_prices: byZone(offer.memberPrice ?? memberPrice(price), tariff),
    pro_prices: offer.pro_prices && byZone(offer.pro_prices, tariff),
    complex,
    bonus,
    popular,
    kinds: kinds ?? null,
    ...(offer.spotlight && { spotlight: { 1: true }, spotlight_position: { 1: offer.spotlight } }),
    description: {
      title,
      included: offer.included ?? subcategory.included,
      questions: [
        {
          title: text('Que dois-je préparer ?', 'What should I get ready?'),
          content: text(
            "<p>Un peu de place, une prise électrique et un point d'eau. Votre pro s'occupe du reste.</p>",
            '<p>Some room, a socket and running water. Your pro takes care of the rest.</p>',
          ),
        },
      ],
      massage_warning: offer.warning,
    },
  };
};

const toCategory = (offer: CategoryOffer, tariff: Tariff): Multilingual<UniverseCategory> => ({
  reference: offer.reference,
  title: offer.title,
  funnel_title: offer.funnelTitle ?? offer.title,
  subcategories: offer.subcategories.map((subcategory) => ({
    reference: subcategory.reference,
    title: subcategory.title,
    image_urls: { mobile: sandboxUrl(`/pictures/headers/${subcategory.picture}.png`) },
    prestations: subcategory.services.map((service) => toPrestation(service, subcategory, tariff)),
  })),
});

/** The first half hour within business hours after the notice period. */
export const minimumAppointment = (
  { hours: [opening, closing], noticeHours }: UniverseOffer,
  from: string,
) => {
  // With hours 7 to 21 and 14 hours' notice, a request at 10:00 lands after midnight and gets
  // 07:00 on that new date. A request at 06:00 lands at 20:00 or later, too close to closing, and
  // gets 07:00 a day later. The last hour before closing is excluded.
  const earliest = nextHalfHour(addTime(from, { minutes: noticeHours * 60 }));
  const hour = Number(earliest.slice(11, 13));
  const opens = `${String(opening).padStart(2, '0')}:00:00`;
  if (hour < opening) return `${dayOf(earliest)} ${opens}`;
  if (hour >= closing - 1) return `${dayOf(addTime(earliest, { days: 1 }))} ${opens}`;
  return earliest;
};

/**
 * The universe with the prices of a given day. Its minimum appointment and its holidays must be valid today,
 * because a booking that was made on that day can still be moved.
 */
export const toUniverse = (
  offer: UniverseOffer,
  country: Country,
  day = today(country),
): Multilingual<Universe> => {
  // A day in an earlier year selects last year's lower prices.
  const tariff = tariffOf(country, day);
  const [opening, closing] = offer.hours;
  // Undefined when the offer has no minimum. The members' minimum is derived from this converted
  // and rounded amount: 3500 becomes 3350 at last year's tariff, then 2500.
  const minimumPrice = minimumPriceOf(offer, tariff);
  // `extraFields` is spread last, so a field given there replaces the computed one of the same
  // name.
  return {
    reference: offer.reference,
    categories: offer.categories.map((category) => toCategory(category, tariff)),
    new_categories: offer.funnelCategories?.map((category) => toCategory(category, tariff)),
    zones: ZONES[country],
    holidays: [...new Set([...holidays(country, day), ...holidays(country, today(country))])],
    business_hours: { start: { hour: opening, minute: 0 }, end: { hour: closing, minute: 0 } },
    minimum_appointment: minimumAppointment(offer, now(country)),
    minimum_price: minimumPrice,
    membership_minimum_price: minimumPrice && memberPrice(minimumPrice),
    weekly_recurrences: { weekly: 1, biweekly: 0.5, every_4_weeks: 0.25, several: 2 },
    questions: offer.questions,
    ...offer.extraFields,
  };
};
