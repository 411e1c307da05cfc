import type {
  CleaningPrestation,
  PrestationDuration,
  PrestationOption,
} from '@tolvik/common/catalogue/types';
import { pathSegment } from '@/core/http/url';
import { getList } from './responses';

/** Prices depend on the zone. */
export type UniverseInZone = { universeReference: string; zone: number | null };

export const cleaningPrestations = {
  getAll: ({ universeReference, zone }: UniverseInZone) =>
    getList<CleaningPrestation>('/customer/prestations', {
      query: { universe: universeReference, zone, with_user_disabled: false },
    }),
  getDurations: (prestation: string) =>
    getList<PrestationDuration>(`/customer/prestations/${pathSegment(prestation)}/durations`),
  getOptions: (prestation: string, { universeReference, zone }: UniverseInZone) =>
    getList<PrestationOption>('/customer/options', {
      query: { universe: universeReference, zone, prestations: [prestation] },
    }),
};
