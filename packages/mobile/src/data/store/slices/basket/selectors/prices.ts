import { createSelector } from '@reduxjs/toolkit';
import { getAppliedPromotion } from '@tolvik/common/basket/appliedPromotion';
import { getAllBasketPrestations } from '@tolvik/common/catalogue/basketContent';
import { findPrestation } from '@tolvik/common/catalogue/findPrestation';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import { getChildcareAllowanceAmount } from '@tolvik/common/childcare/allowanceAmount';
import type { Config } from '@tolvik/common/config';
import { categoryPrice, getCategoryPrestationsPrices } from '@tolvik/common/pricing/categoryPrices';
import { computePrices } from '@tolvik/common/pricing/computePrices';
import {
  DEFAULT_CHILDCARE_BASKET_PRICES,
  DEFAULT_CLEANING_BASKET_PRICES,
  DEFAULT_WELLNESS_BASKET_PRICES,
} from '@tolvik/common/pricing/defaultPrices';
import { hasPriceInZone } from '@tolvik/common/pricing/priceByZone';
import type { BasketPrices } from '@tolvik/common/pricing/types';
import type { WithBasket } from '../reducer';
import {
  getBasketContent,
  getBasketDuration,
  getCleaningPrestation,
  getUniverseRef,
  getZone,
} from './fields';
import { getCurrentUniverse, type WithCatalogue } from './universe';

type MaybeConfig = Config | undefined;

const getConfig = (_: WithCatalogue, config: MaybeConfig) => config;

const getCombos = (config: Config) => ({
  comboPrices: config.prestations_combo_prices,
  membershipComboPrices: config.prestations_member_combo_prices,
});

/** A cleaning contains its own price. All other services need one in the catalogue, or they would be booked for free. */
export const isBasketPriced = (state: WithCatalogue) =>
  isCleaningReference(getUniverseRef(state)) ||
  getAllBasketPrestations(getBasketContent(state)).every((prestation) =>
    hasPriceInZone(findPrestation(prestation, getCurrentUniverse(state))?.prices, getZone(state)),
  );

/** The price for each person in the basket. */
export const getBasketCategoriesPrices = createSelector(
  [
    getCurrentUniverse,
    getBasketContent,
    getZone,
    getConfig,
    (_: WithCatalogue, __: MaybeConfig, hasOrWantsMembership: boolean) => hasOrWantsMembership,
  ],
  (universe, content, zone, config, shouldUseMembershipPrice) =>
    universe && config
      ? content.map((basketCategory) =>
          categoryPrice({ basketCategory, universe, zone, shouldUseMembershipPrice, ...getCombos(config) }),
        )
      : [],
);

/** For each person in the basket, the prices of all prestations in their category. */
export const getPrestationPricesForBasketCategories = createSelector(
  [getCurrentUniverse, getBasketContent, getZone, getConfig],
  (universe, content, zone, config) =>
    universe && config
      ? content.map((basketCategory) =>
          getCategoryPrestationsPrices({ basketCategory, universe, zone, ...getCombos(config) }),
        )
      : [],
);

const getChildrenParams = ({ basket }: WithBasket) => basket.childrenParams;

const getAllowanceAmount = createSelector(
  [
    getCurrentUniverse,
    getBasketContent,
    getChildrenParams,
    ({ basket }: WithBasket) => basket.childcareAllowanceParams,
  ],
  (universe, basketContent, childrenParams, childcareAllowanceParams) =>
    getChildcareAllowanceAmount({ universe, basketContent, childrenParams, childcareAllowanceParams }),
);

const getDefaultPrices = (universe: UniverseReference) => {
  if (isChildcareReference(universe)) return DEFAULT_CHILDCARE_BASKET_PRICES;
  if (isCleaningReference(universe)) return DEFAULT_CLEANING_BASKET_PRICES;
  return DEFAULT_WELLNESS_BASKET_PRICES;
};

/**
 * All zero until the universe, the zone of the address and the configuration are known.
 * Only depends on the fields that affect the price, so that typing a comment, for example, does not recalculate it.
 */
export const getBasketPrices = createSelector(
  [
    getCurrentUniverse,
    getConfig,
    getUniverseRef,
    getZone,
    getBasketContent,
    getCleaningPrestation,
    ({ basket }: WithBasket) => basket.cleaningPrestationOptions,
    getBasketDuration,
    ({ basket }: WithBasket) => basket.appointment.primary,
    ({ basket }: WithBasket) => getAppliedPromotion(basket),
    ({ basket }: WithBasket) => basket.giftCard,
    ({ basket }: WithBasket) => basket.minPriceSurchargeAccepted,
    ({ basket }: WithBasket) => basket.schedules,
    ({ basket }: WithBasket) => basket.includeHolidays,
    getChildrenParams,
    getAllowanceAmount,
  ],
  (
    universe,
    config,
    reference,
    zone,
    basketContent,
    cleaningPrestation,
    cleaningPrestationOptions,
    duration,
    primaryAppointment,
    promotion,
    giftCard,
    minPriceSurchargeAccepted,
    schedules,
    includeHolidays,
    { youngestChildAge },
    allowanceAmount,
  ): BasketPrices =>
    universe && zone && config
      ? computePrices({
          universe,
          zone,
          basketContent,
          cleaningPrestation,
          cleaningPrestationOptions,
          duration,
          primaryAppointment,
          promotion,
          giftCard,
          minPriceSurchargeAccepted,
          schedules,
          includeHolidays,
          youngestChildAge,
          allowanceAmount,
          ...getCombos(config),
        })
      : getDefaultPrices(reference),
);
