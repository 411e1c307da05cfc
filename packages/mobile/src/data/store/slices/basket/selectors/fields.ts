import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { WithBasket } from '../reducer';

export const getUniverseRef = ({ basket }: WithBasket) => basket.universe;
export const getBasketContent = ({ basket }: WithBasket) => basket.basketContent;
export const getBasketDuration = ({ basket }: WithBasket) => basket.duration;
export const getCleaningPrestation = ({ basket }: WithBasket) => basket.cleaningPrestation;
export const getZone = ({ basket }: WithBasket) => basket.zone;
export const getProChoices = ({ basket }: WithBasket) => basket.proChoices;
export const getBasketMode = ({ basket }: WithBasket) => basket.mode;
export const getIsMembershipRequested = ({ basket }: WithBasket) => basket.isMembershipRequested;

export const addressSelector = ({ basket: { address } }: WithBasket) =>
  address.address === undefined ? undefined : address;

export const isRecurringCleaningSelector = ({ basket }: WithBasket) =>
  isCleaningReference(basket.universe) && basket.cleaningPrestation?.is_recurrent === true;

export const isSpotCleaningSelector = ({ basket }: WithBasket) =>
  isCleaningReference(basket.universe) && basket.cleaningPrestation?.is_recurrent === false;
