import type { Zone } from '@tolvik/common/catalogue/types';
import type { Country } from '@tolvik/common/country';

/** Zone 1 has the highest prices, and is the fallback for addresses outside all zones. */
export const ZONES: Record<Country, Zone[]> = {
  FR: [
    { number: 1, area_codes: ['75', '92', '78000'] },
    { number: 2, area_codes: ['77', '78', '91', '93', '94', '95'] },
    { number: 3, area_codes: ['06', '13', '31', '33', '34', '35', '38', '44', '59', '67', '69'] },
  ],
  GB: [
    { number: 1, area_codes: ['EC', 'WC', 'W', 'SW', 'NW', 'N', 'E', 'SE'] },
    { number: 2, area_codes: ['BR', 'CR', 'DA', 'EN', 'HA', 'IG', 'KT', 'RM', 'SM', 'TW', 'UB'] },
    { number: 3, area_codes: ['B', 'BS', 'EH', 'G', 'L', 'LS', 'M', 'OX'] },
  ],
};

/** The zone of a postcode, first by the whole code, then by its area. Undefined if no pro works there. */
export const servedZone = (country: Country, zipCode: string) => {
  const area = country === 'GB' ? (/^[A-Z]{1,2}/.exec(zipCode)?.[0] ?? '') : zipCode.slice(0, 2);
  const zones = ZONES[country];
  return (
    zones.find(({ area_codes }) => area_codes.includes(zipCode)) ??
    zones.find(({ area_codes }) => area_codes.includes(area))
  );
};
