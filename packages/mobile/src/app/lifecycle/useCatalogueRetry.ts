import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { networkErrorAlert } from '@/integrations/alerts/networkErrorAlert';

/**
 * After a sign-in, the app may need the services and prices of another country: those of the customer's account.
 * Each time the request for them fails, an alert offers to retry.
 */
export const useCatalogueRetry = (isNeeded: boolean) => {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(
    (state) => !hasCatalogueForCurrentCountry(state) && !state.universes.isLoading,
  );

  useEffect(() => {
    if (isNeeded && hasFailed) networkErrorAlert(() => dispatch(actions.universes.fetch()));
  }, [isNeeded, hasFailed, dispatch]);
};
