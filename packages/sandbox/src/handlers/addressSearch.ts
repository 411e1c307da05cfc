import type { Handlers } from '../http/response.ts';
import { STREETS, type Street } from '../records/streets.ts';

const COUNTRIES = { FR: 'France', GB: 'United Kingdom' };
const DEFAULT_NUMBER = '12';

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
  return typed.every((word) => known.some((other) => other.startsWith(word)));
};

const describe = ({ street, city, zipCode, country, isPlace }: Street, number: string) => {
  const line = isPlace ? street : `${number} ${street}`;
  return country === 'GB'
    ? `${line}, ${city} ${zipCode}, ${COUNTRIES.GB}`
    : `${line}, ${zipCode} ${city}, ${COUNTRIES.FR}`;
};

const component = (types: string[], long_name: string, short_name = long_name) => ({
  types,
  long_name,
  short_name,
});

const details = (street: Street, number: string) => ({
  public_id: `${street.id}:${number}`,
  types: [street.isPlace ? 'point_of_interest' : 'address'],
  formatted_address: describe(street, number),
  address_components: [
    component(['country'], COUNTRIES[street.country], street.country),
    component([street.country === 'GB' ? 'postal_town' : 'locality'], street.city),
    component(['postal_codes'], street.zipCode),
    ...(street.isPlace ? [] : [component(['route'], street.street), component(['street_number'], number)]),
  ],
  geometry: { location: { lat: street.lat, lng: street.lng } },
});

/** An address search that knows a few streets and accepts any house number. */
export const addressSearch: Handlers = {
  'GET /localities/autocomplete': ({ query }) => {
    const [first = '', ...others] = words(String(query.input ?? ''));
    const hasNumber = /^\d{1,4}[a-z]?$/.test(first);
    const typed = hasNumber ? others : [first, ...others].filter(Boolean);
    const number = hasNumber ? first : DEFAULT_NUMBER;
    const country = String(query.components).startsWith('country:gb') ? 'GB' : 'FR';
    const found = STREETS.filter((street) => street.country === country && matches(typed, street));
    return {
      localities: found
        .slice(0, 5)
        .map((street) => ({ public_id: `${street.id}:${number}`, description: describe(street, number) })),
    };
  },

  'GET /localities/details': ({ query }) => {
    const [id, number = DEFAULT_NUMBER] = String(query.public_id ?? '').split(':');
    const street = STREETS.find((one) => one.id === id);
    return street ? { result: details(street, number) } : {};
  },
};
