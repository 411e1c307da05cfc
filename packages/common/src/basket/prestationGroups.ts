import type { BasketState } from './basketState';

type Booked = Pick<BasketState, 'basketContent' | 'cleaningPrestation' | 'cleaningPrestationOptions'>;

/** In the format of the API, which numbers the people from 0. A cleaning and its options form one group. */
export const getPrestationGroups = ({
  basketContent,
  cleaningPrestation,
  cleaningPrestationOptions = [],
}: Booked) => {
  const groups = cleaningPrestation
    ? [[cleaningPrestation, ...cleaningPrestationOptions].map(({ reference }) => reference)]
    : basketContent.map(({ prestations }) => prestations).filter(({ length }) => length > 0);
  return groups
    .flatMap((references, person) => references.map((reference) => `${person}.${reference}`))
    .join(',');
};
