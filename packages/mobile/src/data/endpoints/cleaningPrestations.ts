import type {
  CleaningPrestation,
  PrestationDuration,
  PrestationOption,
} from '@tolvik/common/catalogue/types';
import { get } from '@/data/http/client';
import { pathSegment } from '@/data/http/url';
import type { Answer } from './answers';

/** Prices depend on the zone. */
export type OfferInZone = { universeReference: string; zone: number | null };

export const cleaningPrestations = {
  getAll: ({ universeReference, zone }: OfferInZone) =>
    get<Answer<CleaningPrestation[]>>('/customer/prestations', {
      query: { universe: universeReference, zone, with_user_disabled: false },
    }),
  getDurations: (prestation: string) =>
    get<Answer<PrestationDuration[]>>(`/customer/prestations/${pathSegment(prestation)}/durations`),
  getOptions: (prestation: string, { universeReference, zone }: OfferInZone) =>
    get<Answer<PrestationOption[]>>('/customer/options', {
      query: { universe: universeReference, zone, prestations: [prestation] },
    }),
};
