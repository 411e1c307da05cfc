import { Networking } from 'react-native';

/** The cookies of our web site's sessions. Unless they are deleted, the next customer's requests would send them. */
export const webCookies = {
  clear: () => new Promise<void>((resolve) => Networking.clearCookies(() => resolve())),
};
