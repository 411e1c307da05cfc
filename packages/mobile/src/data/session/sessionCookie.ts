import { Platform } from 'react-native';
import { session } from '@/data/endpoints/session';
import type { Dispatch } from '@/data/store/conventions/actions';
import { SET_SESSION_HASH } from '@/data/store/slices/users/actionTypes';

/** Browsers don't let JavaScript read `set-cookie`. */
const COOKIE_HEADER = Platform.OS === 'web' ? 'x-set-cookie' : 'set-cookie';

/** Several cookies arrive in one header, separated by commas. Replaces these commas, but not the ones inside dates. */
const toCookieText = (header: string) => header.replace(/,\s*(?=[^\s;,=]+=)/g, '; ');

/** Fetches the cookie that signs the customer in on our web site. */
export const fetchSessionHash = () => async (dispatch: Dispatch) => {
  const headers = await session.getCookie();
  const header = headers.get(COOKIE_HEADER);
  if (!header) return undefined;
  const cookie = toCookieText(header);
  dispatch({ type: SET_SESSION_HASH, payload: cookie });
  return cookie;
};
