import { getBodyObject, getText } from '../http/body.ts';
import { type Handlers, HttpError, respond } from '../http/response.ts';
import { text } from '../http/text.ts';
import { profileOf } from '../records/socialIdentities.ts';
import { createAccount } from './createAccount.ts';
import { toUser } from './toUser.ts';

const PROVIDERS = ['facebook', 'google', 'apple'];

export const socialSignIn: Handlers = {
  'POST /user/create_with_token': (call) => {
    const { accounts } = call.state;
    const omniauth = getBodyObject(call, 'omniauth');
    const provider = getText(omniauth, 'provider');
    const token = getText(omniauth, 'access_token');
    const profile = profileOf(token);
    if (!PROVIDERS.includes(provider) || !profile) {
      throw new HttpError(401, {
        error: text('Ce service n’a pas confirmé votre identité', 'This service did not confirm who you are'),
      });
    }

    const identity = `${provider}:${token}`;
    const known =
      accounts.findByIdentity(identity) ?? (profile.email ? accounts.findByEmail(profile.email) : undefined);
    const isSignUp = typeof call.body === 'object' && call.body !== null && 'user' in call.body;
    if (!known && !isSignUp) {
      const errors = profile.email ? [] : [text('L’e-mail est obligatoire', 'The email address is missing')];
      throw new HttpError(422, { ...profile, errors });
    }

    const account = known ?? createAccount(call, { ...profile, ...getBodyObject(call, 'user') });
    accounts.link(identity, account);
    return respond(200, toUser(account, call.state), { authorization: accounts.openSession(account) });
  },
};
