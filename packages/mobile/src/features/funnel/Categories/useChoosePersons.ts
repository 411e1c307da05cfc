/*
 * Provides the callbacks that write the chosen persons to the basket. Both read the store at the
 * moment of the press instead of subscribing to it, so they don't change with the basket and never
 * work on an old list.
 */
import { addCategory, removeCategory } from '@tolvik/common/catalogue/basketContent';
import type { BasketContent } from '@tolvik/common/catalogue/types';
import { isMassageReference } from '@tolvik/common/catalogue/universes';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import type { RootState } from '@/data/store/store';

const setBasketContent = (content: BasketContent) =>
  actions.basket.setBasketAttributeValue('basketContent', content);

/** Adds and removes persons. Each person is one entry of `basketContent`. */
export const useChoosePersons = (showSeveralMassages: () => void) => {
  const store = useStore<RootState>();
  // A ref, because setting it doesn't have to render anything. It lasts until the component
  // unmounts.
  const hasSeenSeveralMassagesModal = useRef(false);

  const onAdd = useCallback(
    (reference: string) => {
      const { universe, basketContent } = store.getState().basket;
      const content = addCategory(reference, basketContent);
      store.dispatch(setBasketContent(content));
      // Checks the new list: the first massage gives a length of 1 and returns, the second gives 2
      // and shows the dialog, once.
      if (!isMassageReference(universe) || content.length < 2 || hasSeenSeveralMassagesModal.current) return;
      hasSeenSeveralMassagesModal.current = true;
      showSeveralMassages();
    },
    [store, showSeveralMassages],
  );

  const onRemove = useCallback(
    (reference: string) =>
      store.dispatch(setBasketContent(removeCategory(reference, store.getState().basket.basketContent))),
    [store],
  );

  return { onAdd, onRemove };
};
