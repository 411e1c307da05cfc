/*
 * Provides a `toggle` that adds an option to the basket, or removes it if one with the same
 * reference is there, reading and writing the list within one thunk.
 */
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useCallback } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { toggleOption } from './optionsInBasket';

export const useTogglePrestationOptionInBasket = () => {
  const dispatch = useAppDispatch();
  const toggle = useCallback(
    (option: PrestationOption) =>
      // Reads the current state: a second quick tap may come before the re-render.
      dispatch((_, getState) => {
        // The list may be undefined before the first choice; `toggleOption` then starts from an
        // empty one.
        const options = toggleOption(option, getState().basket.cleaningPrestationOptions);
        dispatch(actions.basket.setBasketAttributeValue('cleaningPrestationOptions', options));
      }),
    [dispatch],
  );
  return { toggle };
};
