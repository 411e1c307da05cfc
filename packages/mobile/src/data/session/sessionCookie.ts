import { Platform } from 'react-native';
import { session } from '@/data/endpoints/session';
import type { Dispatch } from '@/data/store/conventions/actions';
import { SET_SESSION_HASH } from '@/data/store/slices/users/actionTypes';

/** Browsers hide `set-cookie` from pages. */
const COOKIE_HEADER = Platform.OS === 'web' ? 'x-set-cookie' : 'set-cookie';

/** Several cookies arrive as one list. Its commas would end up inside the values; those of dates stay. */
const toCookieText = (header: string) => header.replace(/,\s*(?=[^\s;,=]+=)/g, '; ');

/** Asks for the cookie that opens the customer area of the web site. */
export const fetchSessionHash = () => async (dispatch: Dispatch) => {
  const headers = await session.getCookie();
  const header = headers.get(COOKIE_HEADER);
  if (!header) return undefined;
  const cookie = toCookieText(header);
  dispatch({ type: SET_SESSION_HASH, payload: cookie });
  return cookie;
};
