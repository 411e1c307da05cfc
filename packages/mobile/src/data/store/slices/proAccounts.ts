import type { ProAccount } from '@tolvik/common/pros/types';
import { proAccounts as endpoint, type PreviousProsQuery } from '@/data/endpoints/proAccounts';
import { type Action, actionTypes, type Thunk } from '../conventions/actions';
import { type ApiErrorPayload, apiCall } from '../conventions/apiCall';
import { exporter } from '../conventions/exporter';
import { type FetchState, onFetchError, onFetchStart } from '../conventions/fetchState';
import { fetchInitialArrayState, type ListState, onFetchSuccess } from '../conventions/listState';
import { takeLatest } from '../conventions/takeLatest';
import type { WithBasket } from './basket/reducer';

const VALID = 'valid';

type ProAccountsState = {
  /** Whether there are pros for the universe at the address. */
  availability: FetchState & { available: boolean };
  /** The pros of the customer's earlier bookings. */
  previousPros: ListState<ProAccount>;
};

type Failed = Required<Action<ApiErrorPayload>>;

export const CHECK_AVAILABILITY = actionTypes('PRO_ACCOUNTS_CHECK_AVAILABILITY');
export const FETCH_PREVIOUS_PROS = actionTypes('PRO_ACCOUNTS_FETCH_PREVIOUS_PROS');

export const initialState: ProAccountsState = {
  availability: { isLoading: false, isLoaded: false, available: false, errors: [] },
  previousPros: fetchInitialArrayState,
};

export const reducer = exporter(initialState, {
  [CHECK_AVAILABILITY.START]: (state) => ({ ...state, availability: onFetchStart(state.availability) }),
  [CHECK_AVAILABILITY.SUCCESS]: (state, { payload }: Required<Action<{ data: { available: boolean } }>>) => ({
    ...state,
    availability: {
      ...state.availability,
      isLoading: false,
      isLoaded: true,
      available: payload.data.available,
    },
  }),
  [CHECK_AVAILABILITY.ERROR]: (state, action: Failed) => ({
    ...state,
    availability: { ...onFetchError(state.availability, action), available: false },
  }),
  [FETCH_PREVIOUS_PROS.START]: (state) => ({ ...state, previousPros: onFetchStart(state.previousPros) }),
  [FETCH_PREVIOUS_PROS.SUCCESS]: (state, { payload }: Required<Action<{ data: ProAccount[] }>>) => ({
    ...state,
    previousPros: onFetchSuccess(state.previousPros, {
      type: FETCH_PREVIOUS_PROS.SUCCESS,
      payload: payload.data.filter(({ status }) => status === VALID),
    }),
  }),
  // If the request fails, continue as for a new customer without previous pros.
  [FETCH_PREVIOUS_PROS.ERROR]: (state, action: Failed) => ({
    ...state,
    previousPros: { ...onFetchError(state.previousPros, action), all: [] },
  }),
});

export const checkAvailability = takeLatest(
  (): Thunk<Promise<void>, WithBasket> => async (dispatch, getState) => {
    const { universe, address } = getState().basket;
    const { zip_code, lat, lng } = address.zip_code ? address : {};
    await dispatch(
      apiCall(CHECK_AVAILABILITY, () => endpoint.checkAvailability(universe, zip_code, lat, lng)),
    );
  },
);

export const fetchPreviousPros = takeLatest((query: PreviousProsQuery) =>
  apiCall(FETCH_PREVIOUS_PROS, () => endpoint.getPrevious(query)),
);
