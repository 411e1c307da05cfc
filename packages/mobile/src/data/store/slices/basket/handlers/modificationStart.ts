import {
  createBasketFromBooking,
  createCleaningBasketFromBooking,
} from '@tolvik/common/basket/basketFromBooking';
import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { moveToFirstSession } from '@tolvik/common/basket/moveToFirstSession';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaning } from '@tolvik/common/catalogue/universes';
import type { Handlers } from '../../../conventions/exporter';
import { onFetchError, onFetchStart } from '../../../conventions/fetchState';
import * as types from '../actionTypes';

/** `universe` is the catalogue of the day when the booking was made. */
type BookingWithCatalogue = { booking: Booking; universe: Universe };
type Modification = { payload: BookingWithCatalogue & { shouldUpdateAllOccurrences: boolean } };
type Failed = Parameters<typeof onFetchError>[1];

const startModification = (
  state: BasketState,
  mode: BasketMode,
  { booking, universe }: BookingWithCatalogue,
): BasketState => ({
  ...state,
  universe: universe.reference,
  mode,
  hasPromotionCheck: false,
  bookingToModify: {
    ...state.bookingToModify,
    isLoading: false,
    isLoaded: true,
    current: booking,
    universeAtDate: universe,
  },
});

/** Fills the basket with the booking that the customer wants to change. */
export const modificationStart: Handlers<BasketState> = {
  [types.MODIFY_PRESTATIONS_INITIALIZATION]: (state, { booking, universe }: BookingWithCatalogue) => ({
    ...startModification(state, 'modifyPrestations', { booking, universe }),
    ...createBasketFromBooking(booking, universe),
  }),
  [types.MODIFY_APPOINTMENT_INITIALIZATION]: (state, { booking, universe }: BookingWithCatalogue) => ({
    ...startModification(state, 'modifyAppointment', { booking, universe }),
    ...createBasketFromBooking(booking, universe),
    appointment: INITIAL_BASKET.appointment,
    appointmentDate: null,
  }),

  [types.MODIFICATION_INITIALIZATION.START]: (state) => ({
    ...state,
    bookingToModify: onFetchStart(state.bookingToModify),
  }),
  [types.MODIFICATION_INITIALIZATION.SUCCESS]: (state, { payload }: Modification) => {
    const { booking, universe, shouldUpdateAllOccurrences } = payload;
    const modified = shouldUpdateAllOccurrences ? moveToFirstSession(booking) : booking;
    return {
      ...startModification(state, 'modification', { booking: modified, universe }),
      updateAllOccurrences: shouldUpdateAllOccurrences,
      ...(isCleaning(universe)
        ? createCleaningBasketFromBooking(modified)
        : createBasketFromBooking(modified, universe)),
    };
  },
  [types.MODIFICATION_INITIALIZATION.ERROR]: (state, action: Failed) => ({
    ...state,
    bookingToModify: onFetchError(state.bookingToModify, action),
  }),
};
