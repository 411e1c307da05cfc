import type { BasketState } from '@tolvik/common/basket/basketState';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { ProChoiceValue } from '@tolvik/common/pros/types';
import { createAction } from '../../conventions/actions';
import * as types from './actionTypes';

export const setBasketAttributeValue = <Key extends keyof BasketState>(key: Key, value: BasketState[Key]) =>
  createAction(types.SET_ATTRIBUTE, { [key]: value });

/** Empties the basket for a new booking, by default in the same universe. */
export const reset = (newUniverse?: BasketState['universe']) => createAction(types.RESET, { newUniverse });

export const resetAppointments = () => createAction(types.RESET_APPOINTMENTS);
export const resetChildcareAppointments = () => createAction(types.RESET_APPOINTMENTS_CHILDCARE);
export const resetPromotion = () => createAction(types.RESET_PROMOTION);
export const resetPotentialValidation = () => createAction(types.POTENTIAL_VALIDATION_RESET);
export const acceptMinPriceSurcharge = () => createAction(types.ACCEPT_MIN_PRICE_SURCHARGE);

/** Selects a time slot, or deselects it. */
export const updateAppointment = (newAppointment: DateTime, hasNearPro: boolean, hasNearProToday: boolean) =>
  createAction(types.UPDATE_APPOINTMENT, { newAppointment, hasNearPro, hasNearProToday });

export const switchProChoices = (toRemove: ProChoiceValue, toAdd: ProChoiceValue) =>
  createAction(types.SWITCH_PRO_CHOICES, { toRemove, toAdd });

/** `universe` is the catalogue of the day when the booking was made. */
export const initializePrestationsModification = (booking: Booking, universe: Universe) => ({
  type: types.MODIFY_PRESTATIONS_INITIALIZATION,
  booking,
  universe,
});

export const initializeAppointmentModification = (booking: Booking, universe: Universe) => ({
  type: types.MODIFY_APPOINTMENT_INITIALIZATION,
  booking,
  universe,
});
