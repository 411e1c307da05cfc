import { ONE_SIGNAL_NEW_USER_TRIGGERED } from '@/core/storage/keys';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { oncePerInstall } from '@/integrations/oncePerInstall';
import { type PushNotification, push } from '@/integrations/push/push';
import { tryOrReport } from '@/integrations/tryOrReport';

type ReceiveHandler = (notification: PushNotification) => void;

export const initPushNotifications = (appId: string) => tryOrReport(() => push.start(appId));

export const loginOneSignal = (user: Pick<CustomerIdentity, 'public_id' | 'email'>) =>
  tryOrReport(() => {
    push.logIn(user.public_id);
    push.addEmail(user.email);
  });

export const logoutOneSignal = () => tryOrReport(push.logOut);

// These functions throw if the service fails, so that callers don't mistake a failure for "no".
export const getOneSignalId = () => push.getSubscriptionId();
export const isSubscribedToNotifications = () => push.isOptedIn();
export const hasPermission = () => push.hasPermission();
export const canRequestPermission = () => push.canRequestPermission();
export const requestPermission = (fallbackToSettings: boolean) => push.requestPermission(fallbackToSettings);

/** Whether the permission is missing and the system can still ask for it. */
export const shouldRequestPermission = async () => !hasPermission() && (await canRequestPermission());

export const getOneSignalDiagnostics = async () => ({
  oneSignalUserId: (await getOneSignalId()) ?? '',
  oneSignalNotificationsEnabled: hasPermission(),
  oneSignalCanRequestPermission: await canRequestPermission(),
});

/** Triggers the welcome message for new customers that is configured in the push service. */
export const newUserTrigger = () =>
  tryOrReport(() => oncePerInstall(ONE_SIGNAL_NEW_USER_TRIGGERED, () => push.addTrigger('new-user', '1')));

/** Copied at each change, so that handlers can be added or removed while a push is being passed to all of them. */
let receiveHandlers: readonly ReceiveHandler[] = [];

/** Lets a screen react to pushes that arrive while it is open. */
export const addOneSignalReceiveHandler = (handler: ReceiveHandler) => {
  if (!receiveHandlers.includes(handler)) receiveHandlers = [...receiveHandlers, handler];
  return {
    remove: () => {
      receiveHandlers = receiveHandlers.filter((other) => other !== handler);
    },
  };
};

export const notifyOneSignalReceiveHandlers = (notification: PushNotification) => {
  for (const handler of receiveHandlers) handler(notification);
};
