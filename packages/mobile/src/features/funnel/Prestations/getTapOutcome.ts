import { getAllBasketPrestations } from '@tolvik/common/catalogue/basketContent';
import {
  canIncludePrestation,
  shouldNotRemovePrestation,
  updateBasketContentByIndex,
} from '@tolvik/common/catalogue/prestationSelection';
import type { BasketContent } from '@tolvik/common/catalogue/types';
import type { ProGender } from '@tolvik/common/pros/types';

const isThaiMassagePrestation = (reference: string) => reference.startsWith('thai_massage');

const MAX_BONUSES = 2;

type Basket = {
  basketContent: BasketContent;
  proGender?: ProGender | null;
  /** The references of all bonuses in the catalogue. */
  bonusReferences: string[];
};

export type Tap = {
  /** The index of the person in `basketContent`. */
  index: number;
  reference: string;
  isBonus?: boolean;
  /** The customer has already confirmed the removal. */
  force?: boolean;
};

export type TapOutcome =
  | { type: 'ignored' | 'confirm_removal' | 'too_many_bonuses' | 'cannot_add' }
  | { type: 'changed'; basketContent: BasketContent; shouldOpenThaiMassageModal: boolean };

/** Decides what a tap on a prestation does: add it, remove it, or open a dialog. */
export const getTapOutcome = (
  { basketContent, proGender, bonusReferences }: Basket,
  { index, reference, isBonus = false, force = false }: Tap,
): TapOutcome => {
  const entry = basketContent[index];
  if (!entry) return { type: 'ignored' };

  const isAdding = !entry.prestations.includes(reference);
  if (!force && shouldNotRemovePrestation(reference, entry)) return { type: 'confirm_removal' };
  if (isAdding && isBonus) {
    const bonuses = getAllBasketPrestations(basketContent).filter((booked) =>
      bonusReferences.includes(booked),
    );
    if (bonuses.length >= MAX_BONUSES) return { type: 'too_many_bonuses' };
  }
  if (isAdding && !canIncludePrestation(reference, entry)) return { type: 'cannot_add' };

  return {
    type: 'changed',
    basketContent: updateBasketContentByIndex(index, reference, isAdding, basketContent),
    // Very few women give Thai massages.
    shouldOpenThaiMassageModal:
      isAdding && !isBonus && proGender === 'woman' && isThaiMassagePrestation(reference),
  };
};
