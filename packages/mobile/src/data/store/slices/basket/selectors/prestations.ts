import { createSelector } from '@reduxjs/toolkit';
import { getBasketContentDuration } from '@tolvik/common/basket/basketDuration';
import {
  getAllBasketPrestations,
  getFirstPrestationFromContent,
} from '@tolvik/common/catalogue/basketContent';
import { isHourlyBased } from '@tolvik/common/catalogue/universes';
import type { WithBasket } from '../reducer';
import { getBasketContent, getBasketDuration, getCleaningPrestation } from './fields';
import { getCurrentUniverse } from './universe';

export const getFirstPrestation = createSelector(getBasketContent, getFirstPrestationFromContent);

export const getAllPrestationsInBasket = createSelector(
  [getBasketContent, getCleaningPrestation, ({ basket }: WithBasket) => basket.cleaningPrestationOptions],
  (content, cleaning, options = []) =>
    cleaning ? [cleaning, ...options].map(({ reference }) => reference) : getAllBasketPrestations(content),
);

/** In minutes. Customers choose the duration of hourly services; for others, the catalogue defines it. */
export const getPrestationDuration = createSelector(
  [getBasketContent, getCurrentUniverse, getBasketDuration],
  (content, universe, duration) =>
    isHourlyBased(universe) ? (duration ?? 0) : getBasketContentDuration(content, universe),
);
