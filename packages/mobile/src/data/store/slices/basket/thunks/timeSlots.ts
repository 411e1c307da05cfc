import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { getMax } from '@tolvik/common/dates/compare';
import { type DateTime, ISO_8601_WITH_OFFSET, localDateTime } from '@tolvik/common/dates/localDateTime';
import { areExclusive } from '@tolvik/common/pros/choices';
import { type TimeSlotsQuery, timeSlots } from '@/data/endpoints/timeSlots';
import type { Action, Thunk } from '../../../conventions/actions';
import { apiCall } from '../../../conventions/apiCall';
import { filterDispatch } from '../../../conventions/filterDispatch';
import { setBasketAttributeValue } from '../actions';
import { FETCH_TIME_SLOTS } from '../actionTypes';
import type { WithBasket } from '../reducer';
import { getAllPrestationsInBasket } from '../selectors/prestations';
import { getWantedProChoices } from '../selectors/proChoices';
import { getMinimumAppointment, type WithCatalogue } from '../selectors/universe';

const undefinedIfEmpty = <Item>(list: Item[]) => (list.length > 0 ? list : undefined);

/** The fields of the basket that affect which time slots are available. */
const getTimeSlotsQuery = (state: WithBasket, date?: DateTime): TimeSlotsQuery => {
  const { address, universe, proGender, weekly_recurrence } = state.basket;
  const wanted = getWantedProChoices(state);
  return {
    zipCode: address.zip_code,
    universe,
    date: date?.format(ISO_8601_WITH_OFFSET),
    prestations: undefinedIfEmpty(getAllPrestationsInBasket(state)),
    proGender: proGender ?? undefined,
    exclusivePro: areExclusive(wanted),
    proChoiceSources: undefinedIfEmpty(wanted.map(({ source }) => source)),
    weeklyRecurrence: isCleaningReference(universe) ? (weekly_recurrence ?? undefined) : undefined,
  };
};

/** Fetches the closed time slots of the given day, or of the next days. */
export const fetchTimeSlots =
  (date?: DateTime): Thunk<Promise<Action>, WithBasket> =>
  (dispatch, getState) => {
    const query = getTimeSlotsQuery(getState(), date);
    // The customer may switch to another universe, which has other time slots.
    const isSameUniverse = () => getState().basket.universe === query.universe;
    const fetch = apiCall(FETCH_TIME_SLOTS, () => timeSlots.get(query));
    return fetch(filterDispatch(dispatch, getState, isSameUniverse));
  };

/** Fetches the time slots again when they may have changed: those of the chosen day, or of the next days. */
export const refetchTimeSlots = (): Thunk<Promise<unknown>, WithBasket> => (dispatch, getState) => {
  const { appointmentDate } = getState().basket;
  const date = appointmentDate?.isAfter(localDateTime(), 'day') ? appointmentDate : undefined;
  return dispatch(fetchTimeSlots(date));
};

const DAYS_WITH_CLOSED_SLOTS = 4;

/**
 * Only the first days can have closed slots, because customers book them first. For later days, no request is needed.
 */
const mayHaveClosedSlots = (day: DateTime, minimumAppointment: DateTime) => {
  const inTwoDays = localDateTime().startOf('day').add(2, 'day');
  const daysAhead = day.diff(getMax(minimumAppointment.startOf('day'), inTwoDays), 'day');
  return daysAhead >= 0 && daysAhead < DAYS_WITH_CLOSED_SLOTS;
};

/** Selects the day whose hours are shown. */
export const setAppointmentDate =
  (date: DateTime): Thunk<void, WithCatalogue> =>
  (dispatch, getState) => {
    const day = date.startOf('day');
    dispatch(setBasketAttributeValue('appointmentDate', day));
    if (mayHaveClosedSlots(day, getMinimumAppointment(getState()))) dispatch(fetchTimeSlots(day));
  };
