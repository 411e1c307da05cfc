import { type Country, setCurrentCountry } from '../country';
import { zoneForZipCode } from './zoneForZipCode';

const FRANCE = [
  { number: 2, area_codes: ['75'] },
  { number: 1, area_codes: ['92'] },
  { number: 3, area_codes: ['92100'] },
];
const BRITAIN = [
  { number: 4, area_codes: ['N'] },
  { number: 5, area_codes: ['SW'] },
  { number: 6, area_codes: ['SW1A 1AA'] },
];

afterEach(() => setCurrentCountry('FR'));

it.each<[Country, string | undefined, typeof FRANCE | undefined, number]>([
  ['FR', '75011', FRANCE, 2],
  ['FR', '92200', FRANCE, 1],
  ['FR', '92100', FRANCE, 3],
  ['FR', '13001', FRANCE, 2],
  ['FR', '7', FRANCE, 1],
  ['FR', undefined, FRANCE, 1],
  ['FR', '75011', [], 1],
  ['FR', '75011', undefined, 1],
  ['GB', 'SW1A 1AA', BRITAIN, 6],
  ['GB', 'SW3 2AB', BRITAIN, 5],
  ['GB', 'N1 9GU', BRITAIN, 4],
  ['GB', 'sw1a 1aa', BRITAIN, 1],
])('in %s, the zip code %s with the zones %j is in zone %d', (country, zipCode, zones, zone) => {
  setCurrentCountry(country);
  expect(zoneForZipCode(zipCode, zones)).toBe(zone);
});
