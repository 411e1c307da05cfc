import type { BasketState } from '@tolvik/common/basket/basketState';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { ProAccount } from '@tolvik/common/pros/types';
import { isBookingFunnelScreen, SCREENS } from '@/navigation/screens';

/** A booking asks about previous pros after its services, and for childcare after the address. */
const EARLIER_STEPS: string[] = [SCREENS.LOCATION_SELECTION, SCREENS.CATEGORIES, SCREENS.PRESTATIONS];

type SignInContext = {
  nextScreen: string;
  basket: Pick<BasketState, 'universe' | 'hasPets'>;
  previousPros: ProAccount[];
};

/** Whether a customer who signs in during a booking is first offered the pros of earlier sessions. */
export const offersPreviousPros = ({ nextScreen, basket, previousPros }: SignInContext) => {
  // Some pros don't work in homes with pets, so a cleaning first asks about pets.
  const isPetsQuestionOpen = isCleaningReference(basket.universe) && typeof basket.hasPets !== 'boolean';
  const isAskedLater = isPetsQuestionOpen || EARLIER_STEPS.includes(nextScreen);
  return isBookingFunnelScreen(nextScreen) && previousPros.length > 0 && !isAskedLater;
};
