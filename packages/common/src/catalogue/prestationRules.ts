/**
 * Adds or removes prestations that depend on others. `prestations` are the references that one person books in one
 * category; `added` is the one that the customer just added, undefined after a removal. Returns the new references.
 */
export type PrestationRule = (prestations: string[], added?: string) => string[];

const includesAny = (prestations: string[], references: string[]) =>
  references.some((reference) => prestations.includes(reference));

const addMissing = (prestations: string[], references: string[]) => [
  ...prestations,
  ...references.filter((reference) => !prestations.includes(reference)),
];

const isTrigger = (triggers: string[], added?: string) => added !== undefined && triggers.includes(added);

/** A trigger requires all `dependencies`: adds those that are missing. */
export const addRequiredPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations) =>
    includesAny(prestations, triggers) ? addMissing(prestations, dependencies) : prestations;

/** Adds `dependencies` only when the customer adds a trigger. The customer can remove them again. */
export const addSuggestedPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations, added) =>
    isTrigger(triggers, added) ? addMissing(prestations, dependencies) : prestations;

/** A trigger requires one of `dependencies`: if none is booked, adds the first. */
export const addFirstRequiredPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations) =>
    includesAny(prestations, triggers) && !includesAny(prestations, dependencies)
      ? addMissing(prestations, dependencies.slice(0, 1))
      : prestations;

export const addFirstSuggestedPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations, added) =>
    isTrigger(triggers, added) && !includesAny(prestations, dependencies)
      ? addMissing(prestations, dependencies.slice(0, 1))
      : prestations;

/** Triggers can only be booked with one of `dependencies`: if none is booked, removes the triggers. */
export const addOnlyIfAtLeastOneOtherPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations) =>
    includesAny(prestations, dependencies)
      ? prestations
      : prestations.filter((reference) => !triggers.includes(reference));
