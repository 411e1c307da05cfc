/*
 * Checks the real catalogue, combos, earliest appointments and holidays against each other and
 * against fixed dates. The functions under test receive the time or day as an argument, so the
 * results do not depend on when the tests run.
 */
import type { Country } from '@tolvik/common/country';
import { CATALOGUE } from './records/catalogue/catalogue.ts';
import { COMBOS } from './records/catalogue/combos.ts';
import { minimumAppointment, toUniverse } from './records/catalogue/toUniverse.ts';
import { holidays } from './records/holidays.ts';

/**
 * Flattens the catalogue of a country, offer by offer, into one list of prestations.
 */
const prestationsOf = (country: Country) =>
  CATALOGUE[country]
    .map((offer) => toUniverse(offer, country))
    .flatMap(({ categories }) => categories)
    .flatMap(({ subcategories }) => subcategories)
    .flatMap(({ prestations }) => prestations);

// Universes without new_categories are skipped.
it('has a price for each service that the booking funnel offers', () => {
  for (const offer of CATALOGUE.FR) {
    const universe = toUniverse(offer, 'FR');
    for (const category of universe.new_categories ?? []) {
      // Stays undefined if no category has the same reference. That does not match a non-empty
      // list of offered services, so a missing category fails the test too.
      const priced = universe.categories
        .find(({ reference }) => reference === category.reference)
        ?.subcategories.flatMap(({ prestations }) => prestations.map(({ reference }) => reference));
      // A prestation with kinds is priced by kind, so the references of its kinds take the place
      // of its own.
      const offered = category.subcategories
        .flatMap(({ prestations }) => prestations)
        .flatMap(({ reference, kinds }) => kinds?.map((kind) => kind.reference) ?? [reference]);
      // Works in one direction only: services that have a price but are not offered here are
      // allowed.
      expect(priced).toEqual(expect.arrayContaining(offered));
    }
  }
});

it('never reduces a price to zero through a combo', () => {
  const prices = new Map(prestationsOf('GB').map(({ reference, prices }) => [reference, prices]));
  for (const { prestations, price_adjustment } of COMBOS) {
    for (const reference of prestations) {
      const cheapest = Math.min(
        ...((prices.get(reference) as [number, number][]) ?? []).map(([, price]) => price),
      );
      // The adjustment is added, so a reduction is a negative number: a cheapest price of 3000
      // with an adjustment of -500 leaves 2500.
      expect(cheapest + price_adjustment).toBeGreaterThan(0);
    }
  }
});

// Covers a request before the working day, one during it, and one in the evening that moves to the
// next morning.
it.each([
  ['2027-03-01 05:10:00', '2027-03-01 07:30:00'],
  ['2027-03-01 10:01:00', '2027-03-01 12:30:00'],
  ['2027-03-01 20:10:00', '2027-03-02 07:00:00'],
])('for a haircut requested at %s, the earliest appointment is %s', (now, earliest) => {
  const haircut = CATALOGUE.FR.find(({ reference }) => reference === 'haircut');
  expect(haircut && minimumAppointment(haircut, now)).toBe(earliest);
});

// Lists only some of the holidays; others may be returned as well. The first two rows also expect
// dates in the year after the given day.
it.each<[Country, string, string[]]>([
  ['FR', '2026-01-01', ['2026-04-06', '2026-05-14', '2026-05-25', '2027-03-29']],
  ['GB', '2026-01-01', ['2026-04-03', '2026-05-25', '2026-08-31', '2026-12-28', '2027-12-27']],
  ['GB', '2022-01-01', ['2022-01-03', '2022-12-26', '2022-12-27']],
])('computes the movable holidays: %s from %s', (country, day, expected) => {
  expect(holidays(country, day)).toEqual(expect.arrayContaining(expected));
});
