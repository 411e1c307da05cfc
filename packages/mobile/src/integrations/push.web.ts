import type { push as phonePush } from './push';
import { listCalls, permissionAnswers, shownPushes, tappedPushes } from './standIns';

const call = listCalls('push');
const settings = () => window.standInSettings?.push ?? {};

/** What the person answered. Until then the page's settings tell whether pushes are permitted. */
let answer: boolean | undefined;
let nextAnswer: boolean | undefined;

const isPermitted = () => answer ?? settings().granted ?? false;
const isRequestable = () => answer === undefined && !isPermitted() && (settings().requestable ?? false);

permissionAnswers.listen((given) => {
  if (isRequestable()) nextAnswer = given === 'granted';
  else answer = given === 'granted';
});

export const push: typeof phonePush = {
  start: (appId) => call('start', appId),
  logIn: (externalId) => call('logIn', externalId),
  addEmail: (email) => call('addEmail', email),
  logOut: () => call('logOut'),
  getSubscriptionId: async () => {
    call('getSubscriptionId');
    return settings().id ?? 'push-subscription';
  },
  isOptedIn: async () => {
    call('isOptedIn');
    return isPermitted();
  },
  hasPermission: () => {
    call('hasPermission');
    return isPermitted();
  },
  canRequestPermission: async () => {
    call('canRequestPermission');
    return isRequestable();
  },
  requestPermission: async (fallbackToSettings) => {
    call('requestPermission', fallbackToSettings);
    if (isRequestable()) answer = nextAnswer ?? [true, 'granted', undefined].includes(settings().answer);
    return isPermitted();
  },
  addTrigger: (key, value) => call('addTrigger', key, value),
  onShown: (listener) => shownPushes.listen((additionalData) => listener({ additionalData })),
  onTapped: (listener) => tappedPushes.listen((additionalData) => listener({ additionalData })),
};
