import { createSelector } from '@reduxjs/toolkit';
import { isModificationMode } from '@tolvik/common/basket/basketModes';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { getAllPrestationsSelector, getUniversesSelector, type WithUniverses } from '../../universes';
import type { WithBasket } from '../reducer';
import { getBasketMode, getUniverseRef } from './fields';

/** A basket only has prices and durations beside its catalogue. */
export type WithCatalogue = WithBasket & WithUniverses;

/** What was booked keeps the prices of its day: a modification reads the catalogue of that day. */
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

/** Each country has its own universes. */
export const isUniverseSold = (state: WithCatalogue) => getCurrentUniverse(state) !== undefined;

export const getMinimumAppointment = createSelector(
  [getCurrentUniverse, ({ basket }: WithBasket) => basket.closedTimeSlots.minAppointment],
  (universe, minAppointment) => minAppointment ?? localDateTime(universe?.minimum_appointment || undefined),
);

export const getBonusPrestationsRef = createSelector(getAllPrestationsSelector, (prestations) =>
  prestations.filter(({ bonus }) => bonus).map(({ reference }) => reference),
);
