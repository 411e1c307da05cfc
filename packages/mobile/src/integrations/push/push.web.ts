import { permissionAnswers, recordCalls, shownPushes, tappedPushes } from '@/integrations/standIns';
import type { push as phonePush } from './push';
import { receivePushes } from './receivePushes';

const call = recordCalls('push');
const settings = () => window.standInSettings?.push ?? {};

/** The last answer to the permission dialog, and the page settings at that time. New settings override the answer. */
let lastAnswer: { isPermitted: boolean; settings: string } | undefined;
let nextAnswer: boolean | undefined;

const readPermission = () => {
  const { granted = false, requestable = false } = settings();
  return { granted, requestable };
};
const getAnswer = () =>
  lastAnswer?.settings === JSON.stringify(readPermission()) ? lastAnswer.isPermitted : undefined;
const setAnswer = (isPermitted: boolean) => {
  lastAnswer = { isPermitted, settings: JSON.stringify(readPermission()) };
  nextAnswer = undefined;
};

const isPermitted = () => getAnswer() ?? readPermission().granted;
const isRequestable = () => getAnswer() === undefined && !isPermitted() && readPermission().requestable;

permissionAnswers.listen((given) => {
  if (isRequestable()) nextAnswer = given === 'granted';
  else setAnswer(given === 'granted');
});

export const push: typeof phonePush = {
  start: (appId) => call('start', appId),
  logIn: (externalId) => {
    call('logIn', externalId);
    receivePushes(externalId);
  },
  addEmail: (email) => call('addEmail', email),
  logOut: () => {
    receivePushes();
    call('logOut');
  },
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
    if (isRequestable()) setAnswer(nextAnswer ?? [true, 'granted', undefined].includes(settings().answer));
    return isPermitted();
  },
  addTrigger: (key, value) => call('addTrigger', key, value),
  onShown: (listener) => shownPushes.listen((additionalData) => listener({ additionalData })),
  onTapped: (listener) => tappedPushes.listen((additionalData) => listener({ additionalData })),
};
