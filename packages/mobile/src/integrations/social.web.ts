import type { social as phoneSocial } from './social';
import { listCalls, socialAnswers } from './standIns';

const call = listCalls('social');

export const social: typeof phoneSocial = {
  start: (googleClientId) => call('start', googleClientId),
  logIn: async (provider) => {
    call('logIn', provider);
    const answer = socialAnswers.take(provider) ?? {
      accessToken: `${provider}-token`,
      userID: 'social-user',
    };
    if (answer !== 'cancel') return answer;
    // As on phones: Facebook tells that the customer left, the others fail.
    if (provider === 'facebook') return undefined;
    throw new Error(`The ${provider} login was cancelled`);
  },
  logOut: async () => call('logOut'),
};
