/*
 * Handles password resets, profile edits, refetches and the account's deletion. Each handler
 * builds a new state from the old one and the payload. Password resets use the shared loading
 * fields, profile updates have their own flags, and the deletion keeps its progress in a nested
 * object, so these requests do not overwrite each other's progress.
 */
import type { User } from '@/data/session/user';
import type { Action } from '../../../conventions/actions';
import type { ApiErrorPayload } from '../../../conventions/apiCall';
import type { Handlers } from '../../../conventions/exporter';
import { onQueryError, onQueryStart, onQuerySuccess } from '../../../conventions/queryState';
import { onUpdateError, onUpdateStart } from '../../../conventions/updateState';
import {
  DELETE,
  FETCH_CUSTOMER,
  PASSWORD_RESET,
  PASSWORD_RESET_INIT,
  UPDATE,
  UPDATE_LAST_POTENTIAL_ZIP_CODE,
} from '../actionTypes';
import { signedOut, type UsersState } from '../state';
import { onLoadError, onLoadStart } from './loading';

/**
 * Replaces the saved customer, because the server leaves out what has ended, such as a membership. Keeps the two fields
 * that the app sets itself.
 */
const replaceCustomer = ({ current }: UsersState, user: User): User => ({
  ...user,
  one_signal_user_id: current.one_signal_user_id,
  last_potential_zip_code: current.last_potential_zip_code,
});

/** Changes of the account, including its deletion. */
export const account: Handlers<UsersState> = {
  // Neither a new request nor a sign-out sets `passwordReset` back to false, so this must run
  // before the form is used again.
  [PASSWORD_RESET_INIT]: (state) => ({ ...state, passwordReset: false, errors: [], message: '' }),
  [PASSWORD_RESET.START]: onLoadStart,
  [PASSWORD_RESET.SUCCESS]: (state, { payload }: Required<Action<{ message: string }>>) => ({
    ...state,
    isLoading: false,
    passwordReset: true,
    errors: [],
    message: payload.message,
  }),
  [PASSWORD_RESET.ERROR]: onLoadError,
  // Stored inside `current`, so replaceCustomer has to carry it over, or the next received profile
  // would erase it.
  [UPDATE_LAST_POTENTIAL_ZIP_CODE]: (state, { payload }: Required<Action<{ zipCode: string }>>) => ({
    ...state,
    current: { ...state.current, last_potential_zip_code: payload.zipCode },
  }),
  [UPDATE.START]: onUpdateStart,
  [UPDATE.SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    isUpdating: false,
    isUpdated: true,
    current: replaceCustomer(state, payload),
  }),
  [UPDATE.ERROR]: onUpdateError,
  [DELETE.START]: (state) => ({ ...state, deletion: onQueryStart(state.deletion) }),
  // `signedOut` has no `deletion` field, so the success can still be read once the customer's data
  // is gone.
  [DELETE.SUCCESS]: (state, action: Required<Action<{ data?: unknown }>>) => ({
    ...state,
    ...signedOut,
    deletion: onQuerySuccess(state.deletion, action),
  }),
  [DELETE.ERROR]: (state, action: Required<Action<ApiErrorPayload>>) => ({
    ...state,
    deletion: onQueryError(state.deletion, action),
  }),
  // Without handlers for the start and the error, a failed refetch leaves the saved customer as it
  // was.
  [FETCH_CUSTOMER.SUCCESS]: (state, { payload }: Required<Action<User>>) => ({
    ...state,
    current: replaceCustomer(state, payload),
  }),
};
