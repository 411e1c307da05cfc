import { getAllBasketPrestations } from '../catalogue/basketContent';
import { findPrestation } from '../catalogue/findPrestation';
import { RECURRING_CHILDCARE } from '../catalogue/references';
import type { BasketContent } from '../catalogue/types';
import { computeRecurringChildcarePrices, type RecurringChildcare } from './computeRecurringChildcarePrices';
import { computeSpotChildcarePrices } from './computeSpotChildcarePrices';
import { getPriceByZoneOrPriceItself } from './priceByZone';
import type { ChildcarePrices, HourlyAppointment } from './types';

export type ChildcareBasket = HourlyAppointment & RecurringChildcare & { basketContent: BasketContent };

export const computeChildcarePrices = (basket: ChildcareBasket): ChildcarePrices => {
  const { universe, basketContent, zone } = basket;
  const booked = getAllBasketPrestations(basketContent);
  const hourlyPrice = getPriceByZoneOrPriceItself(findPrestation(booked[0], universe)?.prices, zone) ?? 0;
  return booked.includes(RECURRING_CHILDCARE)
    ? computeRecurringChildcarePrices(hourlyPrice, basket)
    : computeSpotChildcarePrices(hourlyPrice, basket);
};
