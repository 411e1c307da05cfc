import { type EventMetadata, type MessengerUser, messenger } from '@/integrations/messenger/messenger';
import { tryOrReport } from '@/integrations/tryOrReport';

export const intercomLogin = (user: MessengerUser) => tryOrReport(() => messenger.logIn(user));
export const intercomLogout = () => tryOrReport(messenger.logOut);
export const intercomUpdateUser = (user: MessengerUser) => tryOrReport(() => messenger.updateUser(user));
export const intercomLogEvent = (name: string, metadata: EventMetadata) =>
  tryOrReport(() => messenger.logEvent(name, metadata));
export const handleIntercomPushMessage = () => tryOrReport(messenger.handlePushMessage);

/** Returns whether the messenger opened. */
const open = async (space: () => Promise<void>) => {
  const isOpen = await tryOrReport(async () => {
    await space();
    return true;
  });
  return isOpen ?? false;
};

export const intercomShowMessenger = () => open(messenger.showConversations);
export const intercomShowHelpCenter = () => open(messenger.showHelpCenter);
