import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { useCallback } from 'react';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { useAppDispatch } from '@/data/store/store';
import { toggleOption } from './optionsInBasket';

export const useTogglePrestationOptionInBasket = () => {
  const dispatch = useAppDispatch();
  const toggle = useCallback(
    (option: PrestationOption) =>
      // Of two quick taps, the second one builds on the first, drawn or not.
      dispatch((_, getState) => {
        const options = toggleOption(option, getState().basket.cleaningPrestationOptions);
        dispatch(setBasketAttributeValue('cleaningPrestationOptions', options));
      }),
    [dispatch],
  );
  return { toggle };
};
