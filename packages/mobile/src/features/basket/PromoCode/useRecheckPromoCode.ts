import { useStore } from 'react-redux';
import { ApiError, isRejectionStatus } from '@/core/http/ApiError';
import { useCheckPromotions } from '@/data/queries/promotions';
import type { RootState } from '@/data/store/store';

/** The marketplace refused the booking itself, not only its payment. */
const isBookingRefused = (error: Error) =>
  error instanceof ApiError &&
  isRejectionStatus(error.status) &&
  Object.keys(error.errors).some((field) => field !== 'payment');

/**
 * Checks the promo code in the basket again after the marketplace refused a booking. The code
 * may have expired since it was accepted, and the next try would fail for the same reason.
 */
export const useRecheckPromoCode = () => {
  const store = useStore<RootState>();
  const { checkPromoCode } = useCheckPromotions();
  return (error: Error) => {
    const { promotion } = store.getState().basket;
    if (promotion.success && isBookingRefused(error)) checkPromoCode(promotion.code);
  };
};
