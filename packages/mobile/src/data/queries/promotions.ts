import { useMutation, useMutationState } from '@tanstack/react-query';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { Promotion } from '@tolvik/common/pricing/types';
import { useStore } from 'react-redux';
import { createLatestRequest } from '@/core/http/latestRequest';
import { type PromotionCheck, promotions } from '@/data/endpoints/promotions';
import type { Thunk } from '@/data/store/conventions/actions';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { getAmountToPay } from '@/data/store/slices/basket/selectors/amountToPay';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { IN_BACKGROUND } from './queryClient';

const PROMOTIONS_CHECK_KEY = ['promotions', 'check'];

/** The price before the discount. Some codes need a minimum price, and the discounted price could fall below it. */
const getTotalWithoutCode = (state: RootState) =>
  getAmountToPay({ ...state, basket: { ...state.basket, promotion: INITIAL_BASKET.promotion } });

const getPromotionCheck = (state: RootState, code: string): PromotionCheck => {
  const { universe, cleaningPrestation } = state.basket;
  return {
    code,
    universe,
    total_price: getTotalWithoutCode(state),
    prestations: cleaningPrestation && [cleaningPrestation.reference],
  };
};

/** Reads the basket in a thunk: on the recap, `useStore` returns a store that stays unchanged after a reset. */
const savePromotion =
  (promotion: Promotion): Thunk<void, RootState> =>
  (dispatch, getState) => {
    if (getState().basket.hasPromotionCheck) dispatch(setBasketAttributeValue('promotion', promotion));
  };

const checks = createLatestRequest();

/** The state of the latest check of a promo code. */
export const usePromotionCheck = () => {
  const hasCheck = useAppSelector(({ basket }) => basket.hasPromotionCheck);
  const latest = useMutationState({ filters: { mutationKey: PROMOTIONS_CHECK_KEY } }).at(-1);
  const state = hasCheck ? latest : undefined;
  return { isLoading: state?.status === 'pending', error: state?.error ?? undefined };
};

/**
 * Checks a promo code for the basket, and saves the result there even if the screen has been closed. Only the result of
 * the latest check counts, and only if the basket has not been reset since.
 */
export const useCheckPromotions = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { mutate } = useMutation({
    mutationKey: PROMOTIONS_CHECK_KEY,
    mutationFn: (code: string) => promotions.check(getPromotionCheck(getState(), code)),
    meta: IN_BACKGROUND,
    onMutate: () => {
      dispatch(setBasketAttributeValue('hasPromotionCheck', true));
      return checks.begin();
    },
    onSuccess: (promotion, _, isLatest) => {
      if (isLatest()) dispatch(savePromotion(promotion));
    },
  });

  return {
    ...usePromotionCheck(),
    checkPromoCode: mutate,
    cancelChecks: () => dispatch(setBasketAttributeValue('hasPromotionCheck', false)),
  };
};
