import { ONE_SIGNAL_NEW_USER_TRIGGERED } from '@/data/storage/keys';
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

// Questions tell their caller that they failed: "no" and "nobody knows" lead to different ends.
export const getOneSignalId = () => push.getSubscriptionId();
export const isSubscribedToNotifications = () => push.isOptedIn();
export const hasPermission = () => push.hasPermission();
export const canRequestPermission = () => push.canRequestPermission();
export const requestPermission = (fallbackToSettings: boolean) => push.requestPermission(fallbackToSettings);

/** Whether asking for the permission can lead anywhere. */
export const shouldRequestPermission = async () => !hasPermission() && (await canRequestPermission());

export const getOneSignalDiagnostics = async () => ({
  oneSignalUserId: (await getOneSignalId()) ?? '',
  oneSignalNotificationsEnabled: hasPermission(),
  oneSignalCanRequestPermission: await canRequestPermission(),
});

/** Shows newcomers the message prepared for them in the push service. */
export const newUserTrigger = () =>
  tryOrReport(() => oncePerInstall(ONE_SIGNAL_NEW_USER_TRIGGERED, () => push.addTrigger('new-user', '1')));

/** Replaced at each change, so that a handler may come or go while a push is handed round. */
let receiveHandlers: readonly ReceiveHandler[] = [];

/** For a screen that shows what a push is about while the app is open. */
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
