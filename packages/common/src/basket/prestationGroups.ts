import type { BasketState } from './basketState';

type Booked = Pick<BasketState, 'basketContent' | 'cleaningPrestation' | 'cleaningPrestationOptions'>;

/** The references for each person. A cleaning and its options form one group. */
export const listPrestationGroups = ({
  basketContent,
  cleaningPrestation,
  cleaningPrestationOptions = [],
}: Booked) =>
  cleaningPrestation
    ? [[cleaningPrestation, ...cleaningPrestationOptions].map(({ reference }) => reference)]
    : basketContent.map(({ prestations }) => prestations).filter(({ length }) => length > 0);

/** In the format of the API, which numbers the people from 0. */
export const getPrestationGroups = (booked: Booked) =>
  listPrestationGroups(booked)
    .flatMap((references, person) => references.map((reference) => `${person}.${reference}`))
    .join(',');
