import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';
import { removeUnavailablePros } from '../PreviousPros/previousProChoices';

/** Removes chosen pros who don't work near the new address. The other choices in the basket are kept. */
export const keepNearbyPros = (): Thunk<void, RootState> => (dispatch, getState) => {
  const { basket, proAccounts } = getState();
  const { isLoaded, all } = proAccounts.previousPros;
  if (isLoaded)
    dispatch(
      actions.basket.setBasketAttributeValue('proChoices', removeUnavailablePros(basket.proChoices, all)),
    );
};
