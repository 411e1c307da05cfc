import { Networking } from 'react-native';

/** What the phone keeps of our web site's sessions: it would go out with the requests of the next customer. */
export const webCookies = {
  clear: () => new Promise<void>((resolve) => Networking.clearCookies(() => resolve())),
};
