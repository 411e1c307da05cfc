import { useMutation, useMutationState } from '@tanstack/react-query';
import { useStore } from 'react-redux';
import { promotions } from '@/data/endpoints/promotions';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { type RootState, useAppSelector } from '@/data/store/store';

export const PROMOTIONS_CHECK_KEY = ['promotions', 'check'];

/** What has become of the newest check. */
export const usePromotionCheck = () => {
  const latest = useAppSelector(({ basket }) => basket.latestPromotionCheck);
  const checks = useMutationState({ filters: { mutationKey: PROMOTIONS_CHECK_KEY } });
  const state = latest && checks.find(({ context }) => context === latest);
  return { isLoading: state?.status === 'pending', error: state?.error ?? undefined };
};

/**
 * Asks what a code is worth for the basket, which keeps the answer, also when the screen that asked is gone.
 * The newest check has the last word, and a basket that was emptied since hears of none.
 */
export const useCheckPromotions = () => {
  const { dispatch, getState } = useStore<RootState>();
  const { mutate } = useMutation({
    mutationKey: PROMOTIONS_CHECK_KEY,
    mutationFn: promotions.check,
    onMutate: () => {
      const check = Symbol('promotion check');
      dispatch(setBasketAttributeValue('latestPromotionCheck', check));
      return check;
    },
    onSuccess: (promotion, _, check) => {
      if (getState().basket.latestPromotionCheck === check)
        dispatch(setBasketAttributeValue('promotion', promotion));
    },
  });

  return {
    ...usePromotionCheck(),
    checkPromotions: mutate,
    forgetChecks: () => dispatch(setBasketAttributeValue('latestPromotionCheck', undefined)),
  };
};
