import type { PricesByPrestation } from '@tolvik/common/pricing/types';
import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { getBasketContent, getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';

/**
 * Removes the services that have disappeared from the catalogue since one person chose them. They can't be booked, and
 * the customer can't deselect them, because the list does not show them.
 */
export const useRemoveUnavailable = (index: number, prices?: PricesByPrestation) => {
  const dispatch = useAppDispatch();
  const content = useAppSelector(getBasketContent);
  const isNew = useAppSelector(getBasketMode) === 'creation';
  const isScreenVisible = useIsScreenVisible();
  useEffect(() => {
    const chosen = content[index]?.prestations;
    if (!isNew || !isScreenVisible || !prices || !chosen) return;
    const prestations = chosen.filter((reference) => prices[reference]);
    if (prestations.length < chosen.length)
      dispatch(
        actions.basket.setBasketAttributeValue(
          'basketContent',
          content.map((entry, position) => (position === index ? { ...entry, prestations } : entry)),
        ),
      );
  }, [content, index, prices, isNew, isScreenVisible, dispatch]);
};
