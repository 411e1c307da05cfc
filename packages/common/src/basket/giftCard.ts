import type { GiftCard } from '../pricing/types';
import type { Empty } from './basketState';

/** A basket without a gift card holds an empty record. */
export const hasGiftCard = (giftCard?: GiftCard | Empty<GiftCard> | null): giftCard is GiftCard =>
  !!giftCard?.code;
