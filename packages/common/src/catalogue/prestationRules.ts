/**
 * What a choice of prestations brings with it, or forbids. A rule reads the references that one person books in one
 * category, and the one that was just added (none after a removal), and gives the references as they should be.
 */
export type PrestationRule = (prestations: string[], added?: string) => string[];

const holdsAny = (prestations: string[], references: string[]) =>
  references.some((reference) => prestations.includes(reference));

const addMissing = (prestations: string[], references: string[]) => [
  ...prestations,
  ...references.filter((reference) => !prestations.includes(reference)),
];

const isTrigger = (triggers: string[], added?: string) => added !== undefined && triggers.includes(added);

/** Some prestations can't be done without all of these. */
export const addRequiredPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations) =>
    holdsAny(prestations, triggers) ? addMissing(prestations, dependencies) : prestations;

/** Proposed once, when the prestation is added: the customer can take them off again. */
export const addSuggestedPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations, added) =>
    isTrigger(triggers, added) ? addMissing(prestations, dependencies) : prestations;

/** Some prestations can't be done without one of these: the first is taken unless the customer chose another. */
export const addFirstRequiredPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations) =>
    holdsAny(prestations, triggers) && !holdsAny(prestations, dependencies)
      ? addMissing(prestations, dependencies.slice(0, 1))
      : prestations;

export const addFirstSuggestedPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations, added) =>
    isTrigger(triggers, added) && !holdsAny(prestations, dependencies)
      ? addMissing(prestations, dependencies.slice(0, 1))
      : prestations;

/** Some prestations are only done beside one of these: without any they leave the basket. */
export const addOnlyIfAtLeastOneOtherPrestation =
  (triggers: string[], dependencies: string[]): PrestationRule =>
  (prestations) =>
    holdsAny(prestations, dependencies)
      ? prestations
      : prestations.filter((reference) => !triggers.includes(reference));
