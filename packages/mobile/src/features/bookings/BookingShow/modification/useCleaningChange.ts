/*
 * Resets the basket, asks the store to load the cleaning, and waits for the outcome to come back
 * through props. An effect notices when a started attempt has either initialized the modification
 * or produced errors, and finishes it once. Success calls onReady and opens the first step;
 * failure exposes the errors and refetches in the background. The local progress ties an outcome
 * to an attempt made here, since the props alone don't tell who started it.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { useEffect, useEffectEvent, useState } from 'react';
import { queryClient } from '@/data/queries/queryClient';
import { refetchInBackground } from '@/data/queries/refetchInBackground';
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
  modificationErrors: ErrorTexts;
  booking?: Booking;
  universe?: Universe;
  shouldUpdateAllOccurrencesInBasketState: boolean;
  /** Called when the basket is ready, before the first step opens. */
  onReady: () => void;
};

/** Loads a cleaning, or one session of it, into the basket and then opens the first step of the modification. */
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
  // Only 'preparing' lets the effect react to an outcome, and only 'failed' exposes the errors.
  const [progress, setProgress] = useState<'none' | 'preparing' | 'failed'>('none');
  const errors = getAlertLines(modificationErrors);

  // An effect event reads the latest booking, callbacks and flags without making them
  // dependencies, so a change in one of them doesn't run the effect again.
  const finishPreparation = useEffectEvent(() => {
    setProgress(isModificationInitialized ? 'none' : 'failed');
    // The session may no longer exist.
    if (!isModificationInitialized) return refetchInBackground(queryClient);
    if (!booking) return;
    onReady();
    // Only the navigation depends on the focus. If the customer has moved to another screen,
    // onReady has still been called, but no step opens over that screen.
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
      // Comes before the loading starts, so that the outcome of an earlier attempt isn't taken for
      // this one.
      resetBasketBeforeModification('cleaning');
      setProgress('preparing');
      // For anything but a recurring order the spread adds nothing, so a choice passed by the
      // caller is ignored.
      initializeModification({ booking, universe, ...(isRecurringCleaningOrder(booking) && choice) });
    },
    /** Called when the customer closes the dialog. The first step then no longer opens. */
    abandonChange: () => {
      // Clears the basket only if an attempt is under way. Setting the progress to 'none' then
      // makes the effect ignore a late outcome.
      if (progress === 'preparing') resetBasketBeforeModification('cleaning');
      setProgress('none');
    },
    changeErrors: progress === 'failed' ? errors : [],
  };
};
