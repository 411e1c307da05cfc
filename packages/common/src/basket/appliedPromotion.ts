import { isModificationMode } from './basketModes';
import type { BasketState } from './basketState';
import { INITIAL_BASKET } from './initialBasket';

/** A refused code is worth nothing. A booking that is changed keeps the promotion that it was made with. */
export const getAppliedPromotion = ({ mode, promotion }: Pick<BasketState, 'mode' | 'promotion'>) =>
  promotion.success || isModificationMode(mode) ? promotion : INITIAL_BASKET.promotion;
