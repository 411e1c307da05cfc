import { attempt } from '@/integrations/attempt';
import { type EventMetadata, type MessengerUser, messenger } from '@/integrations/messenger/messenger';

export const intercomLogin = (user: MessengerUser) => attempt(() => messenger.logIn(user));
export const intercomLogout = () => attempt(messenger.logOut);
export const intercomUpdateUser = (user: MessengerUser) => attempt(() => messenger.updateUser(user));
export const intercomLogEvent = (name: string, metadata: EventMetadata) =>
  attempt(() => messenger.logEvent(name, metadata));
export const handleIntercomPushMessage = () => attempt(messenger.handlePushMessage);

/** Gives whether the messenger opened. */
const open = async (space: () => Promise<void>) => {
  const isOpen = await attempt(async () => {
    await space();
    return true;
  });
  return isOpen ?? false;
};

export const intercomShowMessenger = () => open(messenger.showConversations);
export const intercomShowHelpCenter = () => open(messenger.showHelpCenter);
