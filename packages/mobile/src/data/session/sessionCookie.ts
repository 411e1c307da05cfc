import { Platform } from 'react-native';
import { session } from '@/data/endpoints/session';
import type { Dispatch } from '@/data/store/conventions/actions';
import { SET_SESSION_HASH } from '@/data/store/slices/users/actionTypes';
import { attempt } from '@/integrations/attempt';

/** Browsers hide `set-cookie` from pages. */
const COOKIE_HEADER = Platform.OS === 'web' ? 'x-set-cookie' : 'set-cookie';

/** Several cookies arrive as one list. Its commas would end up inside the values; those of dates stay. */
const toCookieText = (header: string) => header.replace(/,\s*(?=[^\s;,=]+=)/g, '; ');

/** Asks for the cookie that opens the customer area of the web site. */
export const fetchSessionHash = () => async (dispatch: Dispatch) => {
  const headers = await attempt(session.getCookie);
  const cookie = headers?.get(COOKIE_HEADER);
  if (cookie) dispatch({ type: SET_SESSION_HASH, payload: toCookieText(cookie) });
};
