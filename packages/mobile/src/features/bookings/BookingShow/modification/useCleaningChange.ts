import type { RequestErrors } from '@tolvik/common/basket/basketState';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { useEffect, useEffectEvent, useState } from 'react';
import type { SessionChoice } from '@/features/cancellation/shared/modificationCallbacks';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useIsStillFocused } from '@/navigation/useIsStillFocused';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { getFirstCleaningStep, isRecurringCleaningOrder } from './modificationRules';
import type { BasketActions } from './useBasketActions';

export type CleaningChangeOptions = Pick<
  BasketActions,
  'resetBasketBeforeModification' | 'initializeModification'
> & {
  isModificationInitialized: boolean;
  modificationErrors: RequestErrors;
  booking?: Booking;
  universe?: Universe;
  shouldUpdateAllOccurrencesInBasketState: boolean;
  /** Called when the first step of the change opens. */
  onReady: () => void;
};

/** Fills the basket with a cleaning, then opens the first step of its change. One session among others is fetched before. */
export const useCleaningChange = ({
  resetBasketBeforeModification,
  initializeModification,
  isModificationInitialized,
  modificationErrors,
  booking,
  universe,
  shouldUpdateAllOccurrencesInBasketState,
  onReady,
}: CleaningChangeOptions) => {
  const navigation = useMainStackNavigation();
  const isStillFocused = useIsStillFocused();
  const [progress, setProgress] = useState<'none' | 'preparing' | 'failed'>('none');
  const errors = getAlertLines(modificationErrors);

  const finishPreparation = useEffectEvent(() => {
    setProgress(isModificationInitialized ? 'none' : 'failed');
    if (!isModificationInitialized || !booking) return;
    onReady();
    if (isStillFocused())
      navigation.navigate(getFirstCleaningStep(booking, shouldUpdateAllOccurrencesInBasketState));
  });
  const isFinished = isModificationInitialized || errors.length > 0;
  useEffect(() => {
    if (progress === 'preparing' && isFinished) finishPreparation();
  }, [progress, isFinished]);

  return {
    modifyCleaningBooking: (choice: SessionChoice = {}) => {
      if (!booking || !universe) return;
      resetBasketBeforeModification('cleaning');
      setProgress('preparing');
      initializeModification({ booking, universe, ...(isRecurringCleaningOrder(booking) && choice) });
    },
    /** Whoever turns away while their session is being fetched stays on the booking. */
    abandonChange: () => {
      if (progress === 'preparing') resetBasketBeforeModification('cleaning');
      setProgress('none');
    },
    changeErrors: progress === 'failed' ? errors : [],
  };
};
