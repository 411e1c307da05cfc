import type { Prestation } from '@tolvik/common/catalogue/types';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import { getBonusPrestationsRef } from '@/data/store/slices/basket/selectors/universe';
import type { RootState } from '@/data/store/store';
import { useModalObject } from '@/ui/modals/useModalObject';
import { getTapOutcome } from './getTapOutcome';

const usePrestationDialogs = () => ({
  thaiMassage: useModalObject(),
  bonus: useModalObject(),
  manicure: useModalObject<string>(),
  cannotAdd: useModalObject<string>(),
  duration: useModalObject<Prestation>(),
});

export type PrestationDialogs = ReturnType<typeof usePrestationDialogs>;

/**
 * Adds or removes a prestation of one person. The callback never changes, so that a tap
 * re-renders only the affected rows.
 */
export const useAddOrRemovePrestation = (index: number) => {
  const store = useStore<RootState>();
  const dialogs = usePrestationDialogs();
  const { open: openThaiMassageModal } = dialogs.thaiMassage;
  const { open: openBonusModal } = dialogs.bonus;
  const { open: openManicureModal } = dialogs.manicure;
  const { open: openCannotAddModal } = dialogs.cannotAdd;

  const addOrRemovePrestation = useCallback(
    (reference: string, isBonus = false, force = false) => {
      const state = store.getState();
      const basket = { ...state.basket, bonusReferences: getBonusPrestationsRef(state) };
      const outcome = getTapOutcome(basket, { index, reference, isBonus, force });
      if (outcome.type === 'confirm_removal') openManicureModal(reference);
      if (outcome.type === 'too_many_bonuses') openBonusModal();
      if (outcome.type === 'cannot_add') openCannotAddModal(reference);
      if (outcome.type !== 'changed') return;
      store.dispatch(actions.basket.setBasketAttributeValue('basketContent', outcome.basketContent));
      if (outcome.shouldOpenThaiMassageModal) openThaiMassageModal();
    },
    [store, index, openThaiMassageModal, openBonusModal, openManicureModal, openCannotAddModal],
  );
  return { addOrRemovePrestation, dialogs };
};
