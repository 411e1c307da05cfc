import type { BasketContent } from '../catalogue/types';
import type { BasketState } from './basketState';

/** Numbers the people from 0 and skips those without prestations. */
export const formatBasketForAPI = (content: BasketContent) =>
  content
    .filter(({ prestations }) => prestations.length > 0)
    .flatMap(({ prestations }, person) => prestations.map((reference) => `${person}.${reference}`))
    .join(',');

type Booked = Pick<BasketState, 'basketContent' | 'cleaningPrestation' | 'cleaningPrestationOptions'>;

/** A cleaning and its options form one group. */
export const getPrestationGroups = ({
  basketContent,
  cleaningPrestation,
  cleaningPrestationOptions = [],
}: Booked) =>
  cleaningPrestation
    ? [cleaningPrestation, ...cleaningPrestationOptions].map(({ reference }) => `0.${reference}`).join(',')
    : formatBasketForAPI(basketContent);
