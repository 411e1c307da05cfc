import { createSelector } from '@reduxjs/toolkit';
import { isModificationMode } from '@tolvik/common/basket/basketModes';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { getAllPrestationsSelector, getUniversesSelector, type WithUniverses } from '../../universes';
import type { WithBasket } from '../reducer';
import { getBasketMode, getUniverseRef } from './fields';

/** The prices and durations of a basket come from the catalogue. */
export type WithCatalogue = WithBasket & WithUniverses;

/** Modifications use the catalogue of the day when the booking was made, with its prices. */
export const getCurrentUniverse = createSelector(
  [
    getUniversesSelector,
    getUniverseRef,
    getBasketMode,
    ({ basket }: WithBasket) => basket.bookingToModify.universeAtDate,
  ],
  (universes, reference, mode, universeAtDate) =>
    (isModificationMode(mode) && universeAtDate) ||
    universes.find((universe) => universe.reference === reference),
);

/** False if the universe is not available in the current country. */
export const isUniverseAvailable = (state: WithCatalogue) => getCurrentUniverse(state) !== undefined;

export const getMinimumAppointment = createSelector(
  [getCurrentUniverse, ({ basket }: WithBasket) => basket.closedTimeSlots.minAppointment],
  (universe, minAppointment) => minAppointment ?? localDateTime(universe?.minimum_appointment || undefined),
);

export const getBonusPrestationsRef = createSelector(getAllPrestationsSelector, (prestations) =>
  prestations.filter(({ bonus }) => bonus).map(({ reference }) => reference),
);
