import { Platform } from 'react-native';
import { appVersion } from '@/core/config/device';
import { deviceModel, deviceOsVersion } from '@/core/config/deviceModel';
import { NOOP } from '@/core/config/noop';
import { isClientError } from '@/core/http/ApiError';
import { watchSession } from '@/core/http/client';
import { withTimeout } from '@/core/http/withTimeout';
import { session } from '@/data/endpoints/session';
import { user as endpoint } from '@/data/endpoints/user';
import { getOneSignalId, isSubscribedToNotifications, loginOneSignal } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import type { User } from './user';

/** After this time, the session is ended even if the push subscription could not be read. */
const PUSH_TIMEOUT_MS = 5000;

type SubscriptionId = string | null | undefined;
type EndedSession = { token: string; subscriptionId: SubscriptionId };

const describePhone = (subscriptionId: SubscriptionId) => ({
  one_signal_user_id: subscriptionId ?? null,
  app_version: appVersion,
  device_os: Platform.OS,
  device_os_version: deviceOsVersion,
  device_model: deviceModel,
});

/** The push subscription that was last sent to the server. */
let registeredSubscriptionId: SubscriptionId;

/** The customers have signed out, but the server may still send their push notifications to this phone. */
let endedSessions: EndedSession[] = [];

let lastUpdate: Promise<unknown> = Promise.resolve();

/**
 * Sends each update after the response to the one before it. Otherwise, the end of a session could reach the server after
 * the next sign-in of the same customer, and also end the push notifications of the new session.
 */
const sendInOrder = (update: () => Promise<unknown>) => {
  const sent = lastUpdate.then(update);
  lastUpdate = sent.catch(NOOP);
  return sent;
};

/** Only removes the subscription of this phone: the customer may also use another one. */
const unsubscribe = async ({ token, subscriptionId }: EndedSession) => {
  const currentId = await tryOrReport(() => withTimeout(getOneSignalId(), PUSH_TIMEOUT_MS));
  if (currentId && currentId === subscriptionId) await endpoint.updatePhone(describePhone(null), token);
};

/** Keeps a session for the next attempt if the server can't be reached. A refusal is final. */
const endSessions = async () => {
  const sessions = endedSessions;
  endedSessions = [];
  for (const endedSession of sessions) {
    const isDone = await unsubscribe(endedSession).then(() => true, isClientError);
    if (isDone) await tryOrReport(() => session.del(endedSession.token));
    else endedSessions.push(endedSession);
  }
};

/** The requests still use the token of the customer who has signed out. */
export const endSessionOnServer = (token: string) => {
  endedSessions.push({ token, subscriptionId: registeredSubscriptionId });
  registeredSubscriptionId = undefined;
  return sendInOrder(endSessions);
};

export const retryEndingSessions = () => sendInOrder(endSessions);

/** The server sends push notifications to the latest subscription that it has received for a customer. */
export const registerPhone = (subscriptionId: SubscriptionId) => {
  registeredSubscriptionId = subscriptionId;
  const isSameSession = watchSession();
  return sendInOrder(async () => {
    await endSessions();
    if (isSameSession()) await endpoint.updatePhone(describePhone(subscriptionId));
  });
};

/** Called after the customer has allowed push notifications. */
export const pushNotificationsSubscribed = (user?: User) => async () => {
  const isSameSession = watchSession();
  const subscriptionId = await getOneSignalId();
  const isOptedIn = await isSubscribedToNotifications();
  if (!user || !subscriptionId || !isOptedIn) return;
  await registerPhone(subscriptionId);
  if (isSameSession()) await loginOneSignal(user);
};
