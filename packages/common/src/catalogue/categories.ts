import type { Universe } from './types';

export const findCategory = (reference: string, universe: Universe | null | undefined) =>
  universe?.categories.find((category) => category.reference === reference);

export const getTitleForCategory = (reference: string, universe: Universe | null | undefined) =>
  findCategory(reference, universe)?.title ?? '?';
