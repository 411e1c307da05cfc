import { isModificationMode } from './basketModes';
import type { BasketState } from './basketState';
import { INITIAL_BASKET } from './initialBasket';

/** Ignores a code that the server refused. While a booking is modified, its original promotion still applies. */
export const getAppliedPromotion = ({ mode, promotion }: Pick<BasketState, 'mode' | 'promotion'>) =>
  promotion.success || isModificationMode(mode) ? promotion : INITIAL_BASKET.promotion;
