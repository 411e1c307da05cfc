import { errorNotifier } from '@tolvik/common/errorNotifier';
import { NOOP } from '@/core/config/noop';
import { watchSession } from '@/core/http/client';
import { toError } from '@/core/http/errors';
import { connected } from '@/integrations/messenger/messengerEvents';
import { getOneSignalId, isSubscribedToNotifications, loginOneSignal } from '@/integrations/push/pushService';
import { registerPhone } from './phoneRegistration';
import type { User } from './user';

/** Registers this phone for the customer's push notifications. Returns its subscription id. */
export const connectToOneSignal = async (user: User, isSameSession: () => boolean) => {
  try {
    const subscriptionId = await getOneSignalId();
    const isOptedIn = await isSubscribedToNotifications();
    if (!isSameSession()) return undefined;
    registerPhone(subscriptionId).catch(NOOP);
    await loginOneSignal(user);
    connected(user, subscriptionId, isOptedIn);
    return subscriptionId;
  } catch (error) {
    errorNotifier.notify(toError(error));
    connected(user, 'error', false);
    return undefined;
  }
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
