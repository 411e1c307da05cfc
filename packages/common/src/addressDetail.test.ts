import { type AddressDetail, buildWoosmapAddress, isValidWoosmapAddress } from './addressDetail';

const component = (type: string, long_name: string, short_name = long_name) => ({
  types: ['any', type],
  long_name,
  short_name,
});

const COMPONENTS = {
  country: component('country', 'France', 'FR'),
  route: component('route', 'Rue de Charonne'),
  number: component('street_number', '12'),
  city: component('locality', 'Paris'),
  zipCode: component('postal_codes', '75011'),
};

const buildDetail = (components: object = {}, others: Partial<AddressDetail> = {}): AddressDetail => ({
  public_id: 'a1',
  types: ['address'],
  formatted_address: '12 Rue de Charonne, 75011 Paris',
  address_components: Object.values({ ...COMPONENTS, ...components }).filter(Boolean),
  geometry: { location: { lat: 48.85, lng: 2.37 } },
  ...others,
});

it('falls back to the premise without a street number, and to the postal town without a city', () => {
  const detail = buildDetail({
    number: component('premise', 'Villa Rose'),
    city: component('postal_town', 'London'),
  });
  expect(isValidWoosmapAddress(detail)).toBe(true);
  expect(buildWoosmapAddress(detail)).toEqual({
    address: '12 Rue de Charonne, 75011 Paris',
    street_number: 'Villa Rose',
    street_name: 'Rue de Charonne',
    city: 'London',
    zip_code: '75011',
    lat: 48.85,
    lng: 2.37,
  });
});

it.each<[string, boolean, AddressDetail]>([
  ['without a number', true, buildDetail({ number: undefined })],
  ['without a street', false, buildDetail({ route: undefined })],
  ['without a zip code', false, buildDetail({ zipCode: undefined })],
  ['in another country', false, buildDetail({ country: component('country', 'Belgique', 'BE') })],
  ['of a monument', false, buildDetail({}, { types: ['point_of_interest'] })],
  ['with an unknown longitude', false, buildDetail({}, { geometry: { location: { lat: 48.85, lng: 0 } } })],
  ['without coordinates', false, buildDetail({}, { geometry: {} })],
])('accepts an address %s: %s', (_name, isValid, detail) => {
  expect(isValidWoosmapAddress(detail)).toBe(isValid);
});
