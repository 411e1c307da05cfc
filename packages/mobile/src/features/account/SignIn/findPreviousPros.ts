import type { ProAccount } from '@tolvik/common/pros/types';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getAllPrestationsInBasket } from '@/data/store/slices/basket/selectors/prestations';
import type { RootState } from '@/data/store/store';

/** The pros of earlier sessions at the basket's address. Empty without an address, or if the request fails. */
export const findPreviousPros = (): Thunk<Promise<ProAccount[]>, RootState> => async (dispatch, getState) => {
  const { universe, address, duration, weekly_recurrence } = getState().basket;
  if (!address.zip_code) return [];
  await dispatch(
    actions.proAccounts.fetchPreviousPros({
      universe,
      zipCode: address.zip_code,
      prestations: getAllPrestationsInBasket(getState()),
      weeklyRecurrence: weekly_recurrence ?? undefined,
      duration: duration ?? undefined,
    }),
  );
  return getState().proAccounts.previousPros.all;
};
