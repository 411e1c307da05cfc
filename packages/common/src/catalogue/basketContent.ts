import { RECURRING_CHILDCARE } from './references';
import type { BasketContent } from './types';

/** Adds a person in this category. */
export const addCategory = (reference: string, content: BasketContent): BasketContent => [
  ...content,
  { reference, prestations: [] },
];

/** Removes the person who was added last in this category. */
export const removeCategory = (reference: string, content: BasketContent) => {
  const last = content.findLastIndex((entry) => entry.reference === reference);
  return content.filter((_, index) => index !== last);
};

export const removeCategoriesFromBasket = (references: string[], content: BasketContent) =>
  content.filter((entry) => !references.includes(entry.reference));

export const containsCategories = (references: string[], content: BasketContent) =>
  content.some((entry) => references.includes(entry.reference));

export const getCategoryCount = (content: BasketContent, reference: string) =>
  content.filter((entry) => entry.reference === reference).length;

/** "Woman", or "Woman 1" and "Woman 2" when two people book the same category. */
export const getCategoryTitleWithCount = (index: number, title: string, content: BasketContent) => {
  const reference = content[index]?.reference;
  if (reference === undefined || getCategoryCount(content, reference) < 2) return title;
  return `${title} ${getCategoryCount(content.slice(0, index + 1), reference)}`;
};

export const getAllBasketPrestations = (content: BasketContent) =>
  content.flatMap((entry) => entry.prestations);

export const getTotalPrestationsCount = (content: BasketContent) => getAllBasketPrestations(content).length;

export const hasPrestations = (content: BasketContent) => getTotalPrestationsCount(content) > 0;

export const getFirstPrestationFromContent = (content: BasketContent) => content[0]?.prestations[0];

export const isChildcareRecurring = (content: BasketContent) =>
  getFirstPrestationFromContent(content) === RECURRING_CHILDCARE;
