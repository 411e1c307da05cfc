import type { GiftCard } from '../pricing/types';
import type { Empty } from './basketState';

/** Without a gift card, the basket holds an empty object. */
export const hasGiftCard = (giftCard?: GiftCard | Empty<GiftCard> | null): giftCard is GiftCard =>
  !!giftCard?.code;
