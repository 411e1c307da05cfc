import type { Prestation } from '@tolvik/common/catalogue/types';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import { getBonusPrestationsRef } from '@/data/store/slices/basket/selectors/universe';
import type { RootState } from '@/data/store/store';
import { useModalObject } from '@/ui/modals/useModalObject';
import { getTapOutcome } from './getTapOutcome';

const setBasketContent = actions.basket.setBasketAttribute('basketContent');

/** The dialogs in which the rules of the catalogue speak up. */
const usePrestationDialogs = () => ({
  thaiMassage: useModalObject(),
  bonus: useModalObject(),
  manicure: useModalObject<string>(),
  cannotAdd: useModalObject<string>(),
  duration: useModalObject<Prestation>(),
});

export type PrestationDialogs = ReturnType<typeof usePrestationDialogs>;

/**
 * Adds a prestation to what a person books, or removes it. It stays the same function whatever the basket
 * holds, so that a tap draws again only the rows that it changes.
 */
export const useAddOrRemovePrestation = (index: number) => {
  const store = useStore<RootState>();
  const dialogs = usePrestationDialogs();
  const { open: askForMen } = dialogs.thaiMassage;
  const { open: refuseBonus } = dialogs.bonus;
  const { open: confirmRemoval } = dialogs.manicure;
  const { open: refuse } = dialogs.cannotAdd;

  const addOrRemovePrestation = useCallback(
    (reference: string, isBonus = false, force = false) => {
      const state = store.getState();
      const basket = { ...state.basket, bonusReferences: getBonusPrestationsRef(state) };
      const outcome = getTapOutcome(basket, { index, reference, isBonus, force });
      if (outcome.type === 'confirm_removal') confirmRemoval(reference);
      if (outcome.type === 'too_many_bonuses') refuseBonus();
      if (outcome.type === 'cannot_add') refuse(reference);
      if (outcome.type !== 'changed') return;
      store.dispatch(setBasketContent(outcome.basketContent));
      if (outcome.shouldOpenThaiMassageModal) askForMen();
    },
    [store, index, askForMen, refuseBonus, confirmRemoval, refuse],
  );
  return { addOrRemovePrestation, dialogs };
};
