import type { UniverseReference } from '../catalogue/references';
import type { Prestation, Universe } from '../catalogue/types';

type PrestationWithoutTitle = Omit<Prestation, 'title'>;

/** A small universe for tests. Each category has one subcategory with the same reference. */
export const createUniverse = (
  reference: UniverseReference,
  categories: Record<string, PrestationWithoutTitle[]>,
  rules: Partial<Universe> = {},
): Universe => ({
  reference,
  categories: Object.entries(categories).map(([category, prestations]) => ({
    reference: category,
    title: category,
    funnel_title: category,
    subcategories: [
      {
        reference: category,
        title: category,
        prestations: prestations.map((prestation) => ({ title: prestation.reference, ...prestation })),
      },
    ],
  })),
  zones: [],
  holidays: ['2026-07-14'],
  business_hours: { start: { hour: 7, minute: 0 }, end: { hour: 22, minute: 0 } },
  minimum_appointment: '2026-07-01T08:00:00',
  ...rules,
});
