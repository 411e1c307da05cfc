import type { Universe } from '@tolvik/common/catalogue/types';
import { dayOf } from '../clock.ts';
import { type Handlers, notFound } from '../http/response.ts';
import { type Multilingual, text } from '../http/text.ts';
import { CATALOGUE, findOffer } from '../records/catalogue/catalogue.ts';
import { toUniverse } from '../records/catalogue/toUniverse.ts';

const MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/;

export const universes: Handlers = {
  'GET /universes': ({ country }): { data: Multilingual<Universe>[] } => ({
    data: CATALOGUE[country].map((offer) => toUniverse(offer, country)),
  }),

  'GET /universes/:reference/at/:date': ({
    country,
    params: { reference, date = '' },
  }): Multilingual<Universe> => {
    const offer = findOffer(country, reference);
    if (!offer || !MOMENT.test(date)) {
      throw notFound(text('Ce service n’existe pas', 'There is no such service'));
    }
    return toUniverse(offer, country, dayOf(date));
  },
};
