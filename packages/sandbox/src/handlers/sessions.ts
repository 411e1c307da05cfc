import { getBodyObject, getText } from '../http/body.ts';
import { type Handlers, HttpError, respond } from '../http/response.ts';
import { text } from '../http/text.ts';
import { requireAccount } from './requireAccount.ts';
import { toUser } from './toUser.ts';

export const sessionCookie = (session: string) =>
  `_tolvik_session=${session}; Path=/; HttpOnly; SameSite=Lax`;

export const sessions: Handlers = {
  /** With credentials, signs the customer in. Without a body, gives a signed-in customer a cookie for web pages. */
  'POST /session': (call) => {
    const { accounts } = call.state;
    if (call.body === undefined) {
      const cookie = sessionCookie(accounts.openWebSession(requireAccount(call)));
      // Browsers hide `set-cookie` from scripts, so the browser build reads a copy of it.
      return respond(200, {}, { 'set-cookie': cookie, 'x-set-cookie': cookie });
    }
    const user = getBodyObject(call, 'user');
    const account = accounts.findByEmail(getText(user, 'email'));
    if (!account?.password || account.password !== user.password) {
      throw new HttpError(401, {
        error: text('Email ou mot de passe incorrect', 'Incorrect email or password'),
      });
    }
    return respond(200, toUser(account, call.state), { authorization: accounts.openSession(account) });
  },

  'DELETE /session': ({ token, state }) => {
    if (token) state.accounts.endSession(token);
    return {};
  },
};
