import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import type { Promotion } from '@tolvik/common/pricing/types';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useCheckPromotions } from '@/data/queries/promotions';
import type { User } from '@/data/session/user';
import type { RootState } from '@/data/store/store';
import { getPromotionCheck } from './getPromotionCheck';

export type BasketToCheck = {
  universeReference: string;
  cleaningPrestation?: CleaningPrestation;
  promotion: Promotion;
  user?: User | null;
};

/**
 * Checks the promo code that the customer types. Checks the stored code again when the
 * cleaning or the user changes.
 */
export const usePromoCodeCheck = ({
  universeReference,
  cleaningPrestation,
  promotion,
  user,
}: BasketToCheck) => {
  const store = useStore<RootState>();
  const { checkPromotions, isLoading, error, cancelChecks } = useCheckPromotions();

  const checkPromoCode = (code: string) =>
    checkPromotions(
      getPromotionCheck(store.getState(), { code, universe: universeReference, cleaningPrestation }),
    );

  const recheckStoredCode = useEffectEvent(() => {
    if (promotion.code) checkPromoCode(promotion.code);
  });
  useEffect(() => {
    if (cleaningPrestation || user) recheckStoredCode();
  }, [cleaningPrestation, user]);

  // Clear the error on unmount: otherwise the next step would show it again.
  const clearError = useEffectEvent(() => {
    if (error) cancelChecks();
  });
  useEffect(() => () => clearError(), []);

  return { error, isLoading, checkPromoCode, cancelChecks };
};
