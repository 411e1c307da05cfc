import { useEffect } from 'react';
import { actions } from '@/data/store/actions';
import { hasCatalogueOfCountry } from '@/data/store/slices/universes';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { networkErrorAlert } from '@/integrations/alerts/networkErrorAlert';

/**
 * A customer of the other country needs its catalogue: the services and prices that the app holds are wrong.
 * Offers to try again each time that it does not come.
 */
export const useCatalogueRetry = (isNeeded: boolean) => {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => !hasCatalogueOfCountry(state) && !state.universes.isLoading);

  useEffect(() => {
    if (isNeeded && hasFailed) networkErrorAlert(() => dispatch(actions.universes.fetch()));
  }, [isNeeded, hasFailed, dispatch]);
};
