/*
 * Suggests addresses for typed text and turns a chosen suggestion into a detailed one. The text is
 * split into a house number and the rest, and the rest is matched against STREETS; when nothing
 * matches, readStreet builds a street from the text itself. The suggestion's public_id is the
 * address as JSON, which the details handler parses back, so details need an id that came from
 * autocomplete.
 */
import type { Country } from '@tolvik/common/country';
import type { Handlers } from '../http/response.ts';
import { STREETS, type Street } from '../records/streets.ts';

/** A suggestion. The search is stateless: the id of a suggestion holds the whole address. */
type Address = Street & { number?: string };

const COUNTRIES = { FR: 'France', GB: 'United Kingdom' };

/** Where the search finds streets that it does not know, unless another town is typed. */
const CAPITALS: Record<Country, Pick<Street, 'city' | 'zipCode' | 'lat' | 'lng'>> = {
  FR: { city: 'Paris', zipCode: '75002', lat: 48.8688, lng: 2.3312 },
  GB: { city: 'London', zipCode: 'SW1A 2AA', lat: 51.5034, lng: -0.1276 },
};

/**
 * Not anchored, because the postcode is looked for anywhere in the text. The space in a British
 * one may be left out.
 */
const ZIP_CODES: Record<Country, RegExp> = {
  FR: /\b\d{5}\b/,
  GB: /\b[a-z]{1,2}\d[a-z\d]? ?\d[a-z]{2}\b/i,
};

/**
 * The match includes the separators after the number, so removing it leaves the bare street. In
 * "12 rue Monge", the \b stops the "r" from counting as a suffix like the one in "12b". It also
 * keeps "75002 Paris" from losing its first four digits as a house number.
 */
const HOUSE_NUMBER = /^\d{1,4}( ?(bis|ter|[a-z]))?\b[\s,]*/i;

/**
 * The single letters are here because capitalise and words split at apostrophes: "rue de l'église"
 * becomes "Rue de l'Église".
 */
const LOWERCASE = ['d', 'de', 'des', 'du', 'et', 'l', 'la', 'le', 'les', 'of', 's', 'the'];

const capitalise = (text: string) =>
  text.replace(/\p{L}+/gu, (word, start) =>
    start > 0 && LOWERCASE.includes(word) ? word : word.charAt(0).toUpperCase() + word.slice(1),
  );

/**
 * NFD separates the accents from their letters so that they can be dropped: "Champs-Élysées" gives
 * "champs" and "elysees".
 */
const words = (value: string) =>
  value
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Each typed word must be the start of a word in the address. */
const matches = (typed: string[], { street, city, zipCode }: Street) => {
  const known = words(`${street} ${city} ${zipCode}`);
  // With nothing typed this is true for any street, so an empty search suggests the first five
  // streets of the country.
  return typed.every((word) => known.some((other) => other.startsWith(word)));
};

/** The typed street, in the typed town or at the typed postcode. Nothing while the name of the street is too short. */
const readStreet = (text: string, country: Country): Street[] => {
  const [typedZipCode] = ZIP_CODES[country].exec(text) ?? [];
  const zipCode = typedZipCode?.toUpperCase();
  // A postcode separates street and town as a comma does: "rue Monge 75005 Paris" gives "rue
  // Monge" and "Paris".
  const parts = (typedZipCode ? text.replace(typedZipCode, ',') : text).split(',').map((part) => part.trim());
  const [line = '', typedCity] = parts.filter(Boolean);
  // The capital comes first, so it wins over a known street in the same town or with the same
  // start of postcode.
  const towns = [CAPITALS[country], ...STREETS.filter((known) => known.country === country)];
  // A typed town name wins over the postcode, of which the first two characters count. The added
  // spaces make the name match as whole words, even when it is the whole text.
  const town =
    towns.find((known) => ` ${typedCity ?? line}`.toLowerCase().endsWith(` ${known.city.toLowerCase()}`)) ??
    towns.find((known) => known.zipCode.slice(0, 2) === zipCode?.slice(0, 2)) ??
    CAPITALS[country];
  const street = line.replace(new RegExp(` ${town.city}$`, 'i'), '');
  // "rue de la Paix" keeps "rue" and "paix", which is enough for France, while "rue de la" keeps
  // one word and gives no suggestion.
  const names = words(street).filter((word) => word.length > 2 && !LOWERCASE.includes(word));
  // French streets begin with their type: "Rue" alone is not a street yet.
  if (names.length < (country === 'FR' ? 2 : 1)) return [];
  // A typed town is kept only along with a postcode; otherwise the city is that of the town found
  // above. The coordinates come from that town in both cases, so they are approximate.
  return [
    {
      ...town,
      country,
      street: capitalise(street),
      city: zipCode && typedCity ? capitalise(typedCity) : town.city,
      zipCode: zipCode ?? town.zipCode,
    },
  ];
};

const describe = ({ number, street, city, zipCode, country }: Address) => {
  const line = number ? `${number} ${street}` : street;
  return country === 'GB'
    ? `${line}, ${city} ${zipCode}, ${COUNTRIES.GB}`
    : `${line}, ${zipCode} ${city}, ${COUNTRIES.FR}`;
};

const component = (type: string, long_name: string, short_name = long_name) => ({
  types: [type],
  long_name,
  short_name,
});

export const addressSearch: Handlers = {
  'GET /localities/autocomplete': ({ query }) => {
    const input = String(query.input ?? '').trim();
    // A missing components parameter also means France.
    const country = String(query.components).startsWith('country:gb') ? 'GB' : 'FR';
    const number = HOUSE_NUMBER.exec(input)?.[0].replace(/[\s,]+$/, '');
    const text = input.replace(HOUSE_NUMBER, '');
    const known = STREETS.filter((street) => street.country === country && matches(words(text), street));
    const found = known.length > 0 ? known.slice(0, 5) : readStreet(text, country);
    return {
      localities: found.map((street) => {
        const address: Address = street.isPlace ? street : { ...street, number };
        return { public_id: JSON.stringify(address), description: describe(address) };
      }),
    };
  },

  'GET /localities/details': ({ query }) => {
    const address: Address = JSON.parse(String(query.public_id));
    const { number, street, city, zipCode, country, lat, lng, isPlace } = address;
    return {
      result: {
        public_id: query.public_id,
        types: [isPlace ? 'point_of_interest' : 'address'],
        formatted_address: describe(address),
        address_components: [
          component('country', COUNTRIES[country], country),
          component(country === 'GB' ? 'postal_town' : 'locality', city),
          component('postal_codes', zipCode),
          ...(isPlace ? [] : [component('route', street)]),
          ...(number ? [component('street_number', number)] : []),
        ],
        geometry: { location: { lat, lng } },
      },
    };
  },
};
