import type { BasketState } from '@tolvik/common/basket/basketState';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { ProChoiceValue } from '@tolvik/common/pros/types';
import { createAction } from '../../conventions/actions';
import * as types from './actionTypes';

export const setBasketAttributeValue = <Key extends keyof BasketState>(key: Key, value: BasketState[Key]) =>
  createAction(types.SET_ATTRIBUTE, { [key]: value });

/** The same, for a screen that writes one field again and again. */
export const setBasketAttribute =
  <Key extends keyof BasketState>(key: Key) =>
  (value: BasketState[Key]) =>
    setBasketAttributeValue(key, value);

/** Starts a new request, in the same universe unless another is named. */
export const reset = (newUniverse?: BasketState['universe']) => createAction(types.RESET, { newUniverse });

export const resetAppointments = () => createAction(types.RESET_APPOINTMENTS);
export const resetChildcareAppointments = () => createAction(types.RESET_APPOINTMENTS_CHILDCARE);
export const resetPromotion = () => createAction(types.RESET_PROMOTION);
export const resetPotentialValidation = () => createAction(types.POTENTIAL_VALIDATION_RESET);
export const resetPotentialCreation = () => createAction(types.POTENTIAL_CREATION_RESET);
export const clearModificationErrors = () => createAction(types.CLEAR_MODIFICATION_ERRORS);
export const acceptMinPriceSurcharge = () => createAction(types.ACCEPT_MIN_PRICE_SURCHARGE);

/** A tap on a slot: chooses it, or gives it up. */
export const updateAppointment = (newAppointment: DateTime, hasNearPro: boolean, hasNearProToday: boolean) =>
  createAction(types.UPDATE_APPOINTMENT, { newAppointment, hasNearPro, hasNearProToday });

export const switchProChoices = (toRemove: ProChoiceValue, toAdd: ProChoiceValue) =>
  createAction(types.SWITCH_PRO_CHOICES, { toRemove, toAdd });

/** `universe` is the catalogue as it was when the booking was made. */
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
