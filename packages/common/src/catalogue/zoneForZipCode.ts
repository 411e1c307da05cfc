import { isCountryGB } from '../country';
import type { Zone } from './types';

const DEFAULT_ZONE = 1;
/** A British postcode begins with the letters of its area. */
const GB_AREA_CODE_REGEX = /^([A-Z]{1,2})/;

const AREA_LENGTH = 2;

const getArea = (zipCode: string) =>
  isCountryGB() ? GB_AREA_CODE_REGEX.exec(zipCode)?.[1] : zipCode.slice(0, AREA_LENGTH);

/** The zone that lists the whole zip code, else the zone that lists its area, else the first zone. */
export const zoneForZipCode = (zipCode?: string | null, zones?: Zone[] | null) => {
  const [firstZone] = zones ?? [];
  if (!zipCode || zipCode.length < AREA_LENGTH || !zones || !firstZone) return DEFAULT_ZONE;
  const area = getArea(zipCode);
  if (!area) return DEFAULT_ZONE;
  const findZone = (code: string) => zones.find((zone) => zone.area_codes.includes(code));
  return (findZone(zipCode) ?? findZone(area) ?? firstZone).number;
};
