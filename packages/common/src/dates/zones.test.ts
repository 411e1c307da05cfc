import latest from 'moment-timezone/data/packed/latest.json';
import { tz } from 'moment-timezone/moment-timezone-utils';
import { ZONES } from './zones';

it.each(ZONES.zones)('still knows the clock changes that hold today: %.20s', (packed) => {
  const [name] = packed.split('|');
  const current = latest.zones.filter((zone) => zone.startsWith(`${name}|`)).map(tz.unpack);
  const { zones } = tz.filterLinkPack({ version: latest.version, zones: current, links: [] }, 2015, 2037);
  expect(zones).toEqual([packed]);
});
