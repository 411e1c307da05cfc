/*
 * Turns a typed code into a promotion, looking first at the listed promotions and then at the
 * sponsorship codes of accounts; an unknown code gives undefined.
 */
import type { Call } from '../http/response.ts';
import { PROMOTIONS, type PromotionCode } from '../records/promotions.ts';

const SPONSORSHIP_AMOUNT = 500;

/** A promotion code, or the code that another customer shares with friends. */
export const findPromotion = ({ state, account }: Call, typed = ''): PromotionCode | undefined => {
  const code = typed.trim().toUpperCase();
  const promotion = PROMOTIONS.find(({ reduction }) => reduction.code === code);
  if (promotion) return promotion;
  const sponsor = state.accounts.findBySponsorship(code);
  // Customers can't use their own sponsorship code.
  if (!sponsor || sponsor === account) return undefined;
  return {
    reduction: { code, amount: SPONSORSHIP_AMOUNT, relative: false, calculation_type: 'fixed' },
    isForFirstBooking: true,
  };
};
