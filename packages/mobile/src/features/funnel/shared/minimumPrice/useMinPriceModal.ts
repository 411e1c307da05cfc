import type { BasketContent, Cents } from '@tolvik/common/catalogue/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { hasBasketReachedMinimumPrice } from '@tolvik/common/pricing/hasBasketReachedMinimumPrice';
import { useCallback } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { useModalObject } from '@/ui/modals/useModalObject';

type MinimumPriceTexts = { formattedSurcharge: string; formattedMinPrice: string };

type BasketToCheck = {
  basketContent: BasketContent;
  currentPrice: Cents;
  minimumPrice: Cents;
  minPriceSurchargeAccepted: boolean;
  onMinPriceAccepted: () => void;
};

/** Whether the basket has reached the minimum price, and the dialog that offers to pay the difference. */
export const useMinPriceModal = ({ onMinPriceAccepted, ...basket }: BasketToCheck) => {
  const dispatch = useAppDispatch();
  const minPriceModal = useModalObject<MinimumPriceTexts>();
  const { open, close } = minPriceModal;
  const { currentPrice, minimumPrice } = basket;

  const openMinPriceModal = useCallback(
    () =>
      open({
        formattedSurcharge: formatPrice(minimumPrice - currentPrice),
        formattedMinPrice: formatPrice(minimumPrice),
      }),
    [open, minimumPrice, currentPrice],
  );

  const acceptMinPriceSurcharge = useCallback(() => {
    dispatch(actions.basket.acceptMinPriceSurcharge());
    close();
    onMinPriceAccepted();
  }, [dispatch, close, onMinPriceAccepted]);

  return {
    minPriceModal,
    openMinPriceModal,
    acceptMinPriceSurcharge,
    hasBasketReachedMinimumPrice: hasBasketReachedMinimumPrice(basket),
  };
};
