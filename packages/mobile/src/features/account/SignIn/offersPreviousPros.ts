import type { BasketState } from '@tolvik/common/basket/basketState';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { ProAccount } from '@tolvik/common/pros/types';
import { isBookingFunnelScreen } from '@/navigation/screens';

type SignInContext = {
  nextScreen: string;
  basket: Pick<BasketState, 'universe' | 'hasPets'>;
  previousPros: ProAccount[];
};

/** Whether a customer who signs in during a booking is first offered the pros of earlier sessions. */
export const offersPreviousPros = ({ nextScreen, basket, previousPros }: SignInContext) => {
  // Some pros don't work in homes with pets, so a cleaning first asks about pets.
  const isPetsQuestionOpen = isCleaningReference(basket.universe) && typeof basket.hasPets !== 'boolean';
  return isBookingFunnelScreen(nextScreen) && previousPros.length > 0 && !isPetsQuestionOpen;
};
