import type { BasketState, ClosedTimeSlots } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { TimeSlots } from '@tolvik/common/bookings/types';
import { isWithin48Hours } from '@tolvik/common/dates/compare';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import { onFetchError, onFetchStart } from '../../../conventions/fetchState';
import { FETCH_TIME_SLOTS } from '../actionTypes';

type Fetched = { payload: { data: TimeSlots } };
type Failed = { type: string; payload: ApiErrorPayload };

/** Responses repeat the slots of earlier ones. */
const removeDuplicates = (slots: DateTime[]) => [
  ...new Map(slots.map((slot) => [slot.valueOf(), slot])).values(),
];

/**
 * For the next two days, adds the slots to those of earlier responses. For later days, only the latest response counts.
 */
const mergeClosedTimeSlots = (current: ClosedTimeSlots, response: TimeSlots): ClosedTimeSlots => ({
  ...INITIAL_BASKET.closedTimeSlots,
  isLoaded: true,
  all: removeDuplicates([
    ...current.all.filter(isWithin48Hours),
    ...response.closed_time_slots.map((slot) => localDateTime(slot)),
  ]),
  minAppointment: response.min_appointment ? localDateTime(response.min_appointment) : current.minAppointment,
  minAppointmentDelay: response.min_appointment_delay || current.minAppointmentDelay,
  fetchedAt: localDateTime(),
});

export const timeSlots: Handlers<BasketState> = {
  [FETCH_TIME_SLOTS.START]: (state) => ({ ...state, closedTimeSlots: onFetchStart(state.closedTimeSlots) }),
  [FETCH_TIME_SLOTS.SUCCESS]: (state, { payload }: Fetched) => ({
    ...state,
    closedTimeSlots: mergeClosedTimeSlots(state.closedTimeSlots, payload.data),
  }),
  [FETCH_TIME_SLOTS.ERROR]: (state, action: Failed) => ({
    ...state,
    closedTimeSlots: onFetchError(state.closedTimeSlots, action),
  }),
};
