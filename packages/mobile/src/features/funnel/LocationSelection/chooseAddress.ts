import type { PostalAddress } from '@tolvik/common/address';
import { zoneForZipCode } from '@tolvik/common/catalogue/zoneForZipCode';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getZone } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import type { RootState } from '@/data/store/store';

/** Stores the address. Each zone has its own prices and services, so a new zone resets the basket. */
export const chooseAddress =
  (address: PostalAddress): Thunk<void, RootState> =>
  (dispatch, getState) => {
    const zone = zoneForZipCode(address.zip_code, getCurrentUniverse(getState())?.zones);
    if (zone !== getZone(getState())) dispatch(actions.basket.reset());
    dispatch(actions.basket.setBasketAttributeValue('address', address));
    dispatch(actions.basket.setBasketAttributeValue('zone', zone));
  };
