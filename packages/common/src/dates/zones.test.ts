import latest from 'moment-timezone/data/packed/latest.json';
import { tz } from 'moment-timezone/moment-timezone-utils';
import { ZONES } from './zones';

const named = ZONES.zones.map((packed) => [packed.split('|')[0], packed]);

it.each(named)('has the current daylight saving rules of %s', (name, packed) => {
  const current = latest.zones.filter((zone) => zone.startsWith(`${name}|`)).map(tz.unpack);
  const { zones } = tz.filterLinkPack({ version: latest.version, zones: current, links: [] }, 2015, 2037);
  expect(zones).toEqual([packed]);
});
