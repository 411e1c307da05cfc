/*
 * Sends the request for regular childcare and gives the screen its loading state and errors. The
 * pending flag, the errors and the result live in the store, which other screens share, so a local
 * flag marks whether this screen has started a request.
 */
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { potentialErrors } from '@/features/basket/shared/payment/potentialErrors';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { createChildcarePotential } from './createChildcarePotential';

type CreationOptions = { onCreationSuccess: (potential: PotentialRecord) => void };

/** Sends one request at a time. Ignores the errors of requests that other screens have sent. */
export const useChildcareCreatePotential = ({ onCreationSuccess }: CreationOptions) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const store = useStore<RootState>();
  const potentialCreation = useAppSelector(({ basket }) => basket.potentialCreation);
  const [isStarted, setIsStarted] = useState(false);
  useSeenError(isStarted ? potentialCreation.errors : undefined);

  // Keep the customer here while the request is pending. Otherwise they might send it a second time.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Asks the store at the time of the event, so the listener need not be added again
        // whenever the flag changes.
        if (store.getState().basket.potentialCreation.onGoing) event.preventDefault();
      }),
    [navigation, store],
  );

  const isScreenLoading = isStarted && potentialCreation.onGoing;
  return {
    startCreation: async () => {
      // The rendered value may lag behind, so a second press is checked against the store itself.
      if (store.getState().basket.potentialCreation.onGoing) return;
      setIsStarted(true);
      const potential = await dispatch(createChildcarePotential());
      // After a refusal isStarted stays true, because the errors are shown only while it is.
      if (!potential) return;
      setIsStarted(false);
      onCreationSuccess(potential);
    },
    isScreenLoading,
    errors: isStarted && !isScreenLoading ? potentialErrors(potentialCreation) : [],
  };
};
