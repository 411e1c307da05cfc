/*
 * Resolves the references of a booking to catalogue entries and derives its duration, its titles
 * and the data of the cleaning screens. `minutesOf` and `nameServices` share the lookup in
 * `findService` and flatten the groups of prestations first. `cleaningWithOptions` reads the
 * cleaning lists directly and keeps the groups, with one result for each.
 */
import type { CleaningPrestationWithOptions } from '@tolvik/common/bookings/types';
import { cleaningOptions, toCleaningPrestation } from '../handlers/prestations.ts';
import type { Multilingual, Text } from '../http/text.ts';
import { findOffer } from '../records/catalogue/catalogue.ts';
import { CLEANING_OPTIONS, HOUSE_CLEANINGS } from '../records/catalogue/cleaning.ts';
import type { Service } from '../records/catalogue/offer.ts';
import { tariffOf } from '../records/catalogue/prices.ts';
import type { BookingDetails } from './records.ts';

type Booked = Pick<BookingDetails, 'universe' | 'country_code' | 'prestations' | 'zone'>;

/** Members pay the full price for options. */
const OPTIONS = CLEANING_OPTIONS.map((option) => ({ ...option, memberPrice: option.price, minutes: 0 }));

/** Finds a service or a cleaning option by its reference. */
export const findService = (
  { universe, country_code }: Pick<Booked, 'universe' | 'country_code'>,
  reference: string,
): Pick<Service, 'title' | 'minutes' | 'price' | 'memberPrice' | 'complex'> | undefined =>
  findOffer(country_code, universe)
    ?.categories.flatMap(({ subcategories }) => subcategories)
    .flatMap(({ services }) => services)
    .find((service) => service.reference === reference) ??
  (universe === 'cleaning' ? OPTIONS.find((option) => option.reference === reference) : undefined);

/**
 * A reference counts each time it is booked: a service of 30 minutes for two people gives 60.
 * Cleaning options and unknown references add 0.
 */
export const minutesOf = (booked: Booked) =>
  booked.prestations
    .flat()
    .reduce((total, reference) => total + (findService(booked, reference)?.minutes ?? 0), 0);

const list = (titles: string[]) => titles.join(', ');

/** The titles of all booked services, separated by commas. */
export const nameServices = (booked: Booked): Text => {
  // An unknown reference gives an empty array, which `flatMap` drops, so the text gets no empty
  // title between commas.
  const titles = booked.prestations
    .flat()
    .flatMap((reference) => findService(booked, reference)?.title ?? []);
  return { fr: list(titles.map(({ fr }) => fr)), en: list(titles.map(({ en }) => en)) };
};

/** A cleaning and its options in the format of the cleaning screens, with the prices of the day of the request. */
export const cleaningWithOptions = (
  { universe, country_code, prestations, zone }: Booked,
  day: string,
): Multilingual<CleaningPrestationWithOptions>[] | null => {
  if (universe !== 'cleaning') return null;
  // Taken from the given day instead of the current one, so the prices shown for a booking don't
  // depend on when it is viewed.
  const tariff = tariffOf(country_code, day);
  return prestations.map((group) => {
    // Undefined if the group has no house cleaning; `prestation` is then undefined too, but the
    // options of the group are still listed.
    const cleaning = HOUSE_CLEANINGS.find(({ reference }) => group.includes(reference));
    return {
      prestation: cleaning && toCleaningPrestation(cleaning, zone, tariff),
      options: cleaningOptions(zone, tariff).filter(({ reference }) => group.includes(String(reference))),
    };
  });
};
