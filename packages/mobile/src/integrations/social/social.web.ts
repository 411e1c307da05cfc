import { recordCalls, socialAnswers } from '@/integrations/standIns';
import type { social as phoneSocial, SocialCredentials, SocialProvider } from './social';

const call = recordCalls('social');

/** Facebook credentials need a user id beside the token. */
const areUsable = (provider: SocialProvider, { accessToken, userID }: SocialCredentials) =>
  Boolean(accessToken && (userID || provider !== 'facebook'));

export const social: typeof phoneSocial = {
  start: (googleClientId) => call('start', googleClientId),
  logIn: async (provider) => {
    call('logIn', provider);
    const answer = socialAnswers.take(provider) ?? {
      accessToken: `${provider}-token`,
      userID: 'social-user',
    };
    if (answer !== 'cancel') return areUsable(provider, answer) ? answer : undefined;
    // As on phones: after a cancelled login, Facebook returns nothing and the others throw.
    if (provider === 'facebook') return undefined;
    throw new Error(`The ${provider} login was cancelled`);
  },
  logOut: async () => call('logOut'),
};
