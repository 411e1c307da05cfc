import type { Operation } from '@/data/store/conventions/actions';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import type { RootState } from '@/data/store/store';
import { removeUnavailablePros } from '../PreviousPros/previousProChoices';

/** The basket outlives a change of address. A pro who was asked for may not come to the new one. */
export const keepNearbyPros = (): Operation<void, RootState> => (dispatch, getState) => {
  const { basket, proAccounts } = getState();
  const { isLoaded, all } = proAccounts.previousPros;
  if (isLoaded)
    dispatch(setBasketAttributeValue('proChoices', removeUnavailablePros(basket.proChoices, all)));
};
