/*
 * Gives the gallery its catalogue data in the form that the app gets from the API. The lookups
 * take the sandbox's records for France, and receive writes them to JSON in the current language
 * and parses them back, so the baskets work on plain parsed data.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { CleaningPrestation, PrestationOption, Universe } from '@tolvik/common/catalogue/types';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import { cleaningOptions, toCleaningPrestation } from '@tolvik/sandbox/handlers/prestations';
import { type Multilingual, writeJson } from '@tolvik/sandbox/http/text';
import { findOffer } from '@tolvik/sandbox/records/catalogue/catalogue';
import { HOUSE_CLEANINGS } from '@tolvik/sandbox/records/catalogue/cleaning';
import { COMBOS, MEMBER_COMBOS } from '@tolvik/sandbox/records/catalogue/combos';
import { toUniverse } from '@tolvik/sandbox/records/catalogue/toUniverse';

/** Converts a record of the marketplace to the JSON that the app receives. */
const receive = <Received>(record: Multilingual<Received>): Received =>
  JSON.parse(writeJson(record, getI18nLocale(), window.location.origin));

/**
 * Throws on an unknown reference, so that a mistake in an example shows at once and not as an
 * undefined item later.
 */
const find = <Item extends { reference: string }>(items: Item[], reference: string) => {
  const item = items.find((one) => one.reference === reference);
  if (!item) throw new Error(`The marketplace has no ${reference}`);
  return item;
};

export const getUniverse = (reference: UniverseReference) => {
  const offer = findOffer('FR', reference);
  if (!offer) throw new Error(`The marketplace has no ${reference}`);
  return receive<Universe>(toUniverse(offer, 'FR'));
};

export const getCleaning = (reference: string) =>
  receive<CleaningPrestation>(toCleaningPrestation(find(HOUSE_CLEANINGS, reference), 1, { country: 'FR' }));

/**
 * The result follows the order of the references, not that of the catalogue, and one unknown
 * reference makes the whole call throw.
 */
export const getCleaningOptions = (...references: string[]) => {
  const options = receive<PrestationOption[]>(cleaningOptions(1, { country: 'FR' }));
  return references.map((reference) => find(options, reference));
};

/**
 * Has the argument names of computeWellnessPrices, so callers can spread it into the call. These
 * records don't go through receive.
 */
export const COMBO_PRICES = { comboPrices: COMBOS, membershipComboPrices: MEMBER_COMBOS };
