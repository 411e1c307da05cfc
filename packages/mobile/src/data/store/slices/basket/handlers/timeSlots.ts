import type { BasketState, ClosedTimeSlots } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { TimeSlots } from '@tolvik/common/bookings/types';
import { isWithin48Hours } from '@tolvik/common/dates/compare';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import { onFetchError, onFetchStart } from '../../../conventions/fetchState';
import { FETCH_TIME_SLOTS } from '../actionTypes';

type Answered = {
  payload: { data: TimeSlots };
  /** Several requests may be under way, and a later one has been sent since. */
  isOutdated: boolean;
};
type Failed = { type: string; payload: ApiErrorPayload };

/** What the answers say of the next two days adds up; of the days after them, the last answer alone speaks. */
export const mergeClosedTimeSlots = (held: ClosedTimeSlots, answer: TimeSlots): ClosedTimeSlots => ({
  ...INITIAL_BASKET.closedTimeSlots,
  isLoaded: true,
  all: [...held.all.filter(isWithin48Hours), ...answer.closed_time_slots.map((slot) => localDateTime(slot))],
  minAppointment: answer.min_appointment ? localDateTime(answer.min_appointment) : held.minAppointment,
  minAppointmentDelay: answer.min_appointment_delay || held.minAppointmentDelay,
  fetchedAt: localDateTime(),
});

/** As if this answer had come in its turn: where the newer one speaks, it holds. */
const mergeOutdatedTimeSlots = (held: ClosedTimeSlots, answer: TimeSlots): ClosedTimeSlots => {
  const { isLoading, isLoaded, errors } = held;
  if (!isLoaded) return { ...mergeClosedTimeSlots(held, answer), isLoading, isLoaded, errors };
  const late = mergeClosedTimeSlots(INITIAL_BASKET.closedTimeSlots, answer);
  return {
    ...held,
    all: [...late.all.filter(isWithin48Hours), ...held.all],
    minAppointment: held.minAppointment ?? late.minAppointment,
    minAppointmentDelay: held.minAppointmentDelay ?? late.minAppointmentDelay,
  };
};

export const timeSlots: Handlers<BasketState> = {
  [FETCH_TIME_SLOTS.START]: (state) => ({ ...state, closedTimeSlots: onFetchStart(state.closedTimeSlots) }),
  [FETCH_TIME_SLOTS.SUCCESS]: (state, { payload, isOutdated }: Answered) => {
    const merge = isOutdated ? mergeOutdatedTimeSlots : mergeClosedTimeSlots;
    return { ...state, closedTimeSlots: merge(state.closedTimeSlots, payload.data) };
  },
  [FETCH_TIME_SLOTS.ERROR]: (state, action: Failed) => ({
    ...state,
    closedTimeSlots: onFetchError(state.closedTimeSlots, action),
  }),
};
