import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import type { Promotion } from '@tolvik/common/pricing/types';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useCheckPromotions } from '@/data/queries/promotions';
import type { User } from '@/data/session/user';
import type { RootState } from '@/data/store/store';
import { getTotalWithoutCode } from './getTotalWithoutCode';

export type BasketToCheck = {
  universeReference: string;
  cleaningPrestation?: CleaningPrestation;
  promotion: Promotion;
  user?: User | null;
};

/** Checks the codes that the customer types, and the stored one again when what it depends on has changed. */
export const usePromoCodeCheck = ({
  universeReference,
  cleaningPrestation,
  promotion,
  user,
}: BasketToCheck) => {
  const store = useStore<RootState>();
  const { checkPromotions, isLoading, error, forgetChecks } = useCheckPromotions();

  const checkPromoCode = (code: string) =>
    checkPromotions({
      code,
      universe: universeReference,
      total_price: getTotalWithoutCode(store.getState()),
      prestations: cleaningPrestation && [cleaningPrestation.reference],
    });

  const checkAgain = useEffectEvent(() => {
    if (promotion.code) checkPromoCode(promotion.code);
  });
  useEffect(() => {
    if (cleaningPrestation || user) checkAgain();
  }, [cleaningPrestation, user]);

  // The next step has nothing to say of a failure that was shown here.
  const leave = useEffectEvent(() => {
    if (error) forgetChecks();
  });
  useEffect(() => () => leave(), []);

  return { error, isLoading, checkPromoCode, forgetChecks };
};
