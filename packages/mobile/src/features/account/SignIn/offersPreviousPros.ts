import type { BasketState } from '@tolvik/common/basket/basketState';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { ProAccount } from '@tolvik/common/pros/types';
import { isBookingFunnelScreen } from '@/navigation/screens';

type SignedIn = {
  nextScreen: string;
  basket: Pick<BasketState, 'universe' | 'hasPets'>;
  previousPros: ProAccount[];
};

/** Whether a customer who signs in on the way to a booking is first shown the pros who came before. */
export const offersPreviousPros = ({ nextScreen, basket, previousPros }: SignedIn) => {
  // Not every pro comes to a home with pets, so cleaning asks about them first.
  const isPetsQuestionOpen = isCleaningReference(basket.universe) && typeof basket.hasPets !== 'boolean';
  return isBookingFunnelScreen(nextScreen) && previousPros.length > 0 && !isPetsQuestionOpen;
};
