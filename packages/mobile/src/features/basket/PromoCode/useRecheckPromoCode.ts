import { useStore } from 'react-redux';
import { useCheckPromotions } from '@/data/queries/promotions';
import type { RootState } from '@/data/store/store';
import { getTotalWithoutCode } from './getTotalWithoutCode';

/** The request itself was refused, not its payment alone. */
const isRequestRefused = ({ basket: { potentialCreation } }: RootState) =>
  !potentialCreation.isAnswerLost &&
  Object.keys(potentialCreation.errors).some((field) => field !== 'payment');

/**
 * Has the code in the basket checked again once the marketplace has refused the request. It may have ended since it was
 * accepted: then it must not be in the way of the next try.
 */
export const useRecheckPromoCode = () => {
  const store = useStore<RootState>();
  const { checkPromotions } = useCheckPromotions();
  return () => {
    const state = store.getState();
    const { promotion, universe, cleaningPrestation } = state.basket;
    if (!promotion.success || !isRequestRefused(state)) return;
    checkPromotions({
      code: promotion.code,
      universe,
      total_price: getTotalWithoutCode(state),
      prestations: cleaningPrestation && [cleaningPrestation.reference],
    });
  };
};
