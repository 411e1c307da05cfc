import { type Answers, answer, Refusal } from '../http/answer.ts';
import { text } from '../http/text.ts';
import { signedIn } from './signedIn.ts';

type Credentials = { user?: { email?: string; password?: string } };

export const sessions: Answers = {
  'POST /session': (call) => {
    if (call.body === undefined) return openWebSession(signedIn(call).user.public_id);
    const { email = '', password } = (call.body as Credentials).user ?? {};
    const account = call.state.accounts.find(email);
    if (!account || account.password !== password) {
      throw new Refusal(401, { error: text('Email ou mot de passe incorrect', 'Invalid email or password') });
    }
    return answer(200, account.user, { authorization: call.state.accounts.openSession(account) });
  },

  'DELETE /session': ({ token, state }) => {
    if (token) state.accounts.endSession(token);
    return {};
  },
};

/** Browsers hide `set-cookie` from pages, so the cookie comes a second time under a name of our own. */
const openWebSession = (customer: string) => {
  const cookie = `_tolvik_session=${customer}; Path=/; HttpOnly; SameSite=Lax`;
  return answer(200, {}, { 'set-cookie': cookie, 'x-set-cookie': cookie });
};
