/*
 * Names the actions that change the users slice. Some are single strings, while actionTypes builds
 * a group with START, SUCCESS and ERROR, which apiCall takes whole and the reducer handles part by
 * part. The string values matter too, because an action can be dispatched by its literal type.
 */
import { actionTypes } from '../../conventions/actions';

export const SIGNOUT = 'USER_SIGNOUT';
export const START_SIGNIN = 'USER_START_SIGNIN';
export const STOP_WAITING = 'USER_STOP_WAITING';
export const FETCH_SUCCESS = 'USER_FETCH_SUCCESS';
export const FETCH_ERROR = 'USER_FETCH_ERROR';
export const SET_INITIAL_SUCCESS = 'USER_SET_INITIAL_SUCCESS';
export const SET_INITIAL_FAILURE = 'USER_SET_INITIAL_FAILURE';
export const PASSWORD_RESET_INIT = 'USER_PASSWORD_RESET_INIT';
export const PASSWORD_RESET = actionTypes('USER_PASSWORD_RESET');
export const UPDATE_LAST_POTENTIAL_ZIP_CODE = 'USER_UPDATE_LAST_POTENTIAL_ZIP_CODE';
export const OAUTH_CONNECT = actionTypes('USER_OAUTH_CONNECT');
export const FORGET_THIRD_PARTY_AUTH = 'USER_FORGET_THIRD_PARTY_AUTH';
export const SET_SESSION_HASH = 'USER_SET_SESSION_HASH';
export const UPDATE = actionTypes('USER_UPDATE');
export const DELETE = actionTypes('USER_DELETE');
export const FETCH_MEMBERSHIP = actionTypes('USER_FETCH_MEMBERSHIP');
export const FETCH_CUSTOMER = actionTypes('USER_FETCH_CUSTOMER');
