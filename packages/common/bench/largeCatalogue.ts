import { UNIVERSES, type UniverseReference } from '../src/catalogue/references';
import type { Prestation, Universe, UniverseCategory } from '../src/catalogue/types';

const CATEGORIES = 6;
const SUBCATEGORIES = 5;
const PRESTATIONS = 10;

const build = <Item>(count: number, buildItem: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => buildItem(index));

const buildPrestation = (reference: string, index: number): Prestation => ({
  reference,
  title: reference,
  duration: 30 + 15 * (index % 4),
  prices: build(3, (zone) => [zone + 1, 2000 + 500 * index + 100 * zone]),
  member_prices: build(3, (zone) => [zone + 1, 1800 + 450 * index + 100 * zone]),
  complex: index % 5 === 0,
});

const buildCategory = (reference: string): UniverseCategory => ({
  reference,
  title: reference,
  funnel_title: reference,
  subcategories: build(SUBCATEGORIES, (subcategory) => ({
    reference: `${reference}_${subcategory}`,
    title: `${reference} ${subcategory}`,
    prestations: build(PRESTATIONS, (index) =>
      buildPrestation(`${reference}_${subcategory}_${index}`, index),
    ),
  })),
});

const buildUniverse = (reference: UniverseReference): Universe => ({
  reference,
  categories: build(CATEGORIES, (index) => buildCategory(`${reference}_${index}`)),
  zones: build(3, (zone) => ({ number: zone + 1, area_codes: [`${75 + zone}`] })),
  holidays: build(12, (month) => `2026-${String(month + 1).padStart(2, '0')}-15`),
  business_hours: { start: { hour: 7, minute: 0 }, end: { hour: 22, minute: 0 } },
  minimum_appointment: '2026-07-01T08:00:00',
  minimum_price: 5000,
  membership_minimum_price: 4000,
});

/** All universes with 300 prestations each: more than the real catalogue has. */
export const buildLargeCatalogue = (): Universe[] => Object.values(UNIVERSES).map(buildUniverse);
