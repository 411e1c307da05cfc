import { UNIVERSES } from './references';

type Reference = string | null | undefined;
type WithReference = { reference?: string } | null | undefined;

export const isCleaningReference = (reference: Reference) => reference === UNIVERSES.CLEANING;
export const isChildcareReference = (reference: Reference) => reference === UNIVERSES.CHILDCARE;
export const isMassageReference = (reference: Reference) => reference === UNIVERSES.MASSAGE;
const isBeautyReference = (reference: Reference) => reference === UNIVERSES.BEAUTY;
export const isHaircutReference = (reference: Reference) => reference === UNIVERSES.HAIRCUT;
export const isSportsCoachingReference = (reference: Reference) => reference === UNIVERSES.SPORTS_COACHING;

/** Cleaning and childcare have hourly prices, and a tax credit in France. */
export const isHourlyBasedReference = (reference: Reference) =>
  isCleaningReference(reference) || isChildcareReference(reference);
export const isCareReference = isHourlyBasedReference;

/** Universes with a price for each prestation instead of an hourly price. */
export const isWellnessReference = (reference: Reference) =>
  isMassageReference(reference) ||
  isBeautyReference(reference) ||
  isHaircutReference(reference) ||
  isSportsCoachingReference(reference);

export const isCleaning = (universe: WithReference) => isCleaningReference(universe?.reference);
export const isChildcare = (universe: WithReference) => isChildcareReference(universe?.reference);
export const isMassage = (universe: WithReference) => isMassageReference(universe?.reference);
export const isHourlyBased = (universe: WithReference) => isHourlyBasedReference(universe?.reference);
export const isWellness = (universe: WithReference) => isWellnessReference(universe?.reference);
