/*
 * Embeds the basket in a longer page; the fixed props follow the spread, so they override the
 * caller's.
 */
import { Basket } from '@/features/basket/shared/Basket/Basket';
import type { BasketScreenProps } from '@/features/basket/shared/Basket/basketScreenProps';

export const RecapBasket = (basketScreenProps: BasketScreenProps) => (
  <Basket {...basketScreenProps} scrollable={false} withTitle={false} />
);
