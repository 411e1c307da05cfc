import { watchSession } from '@/core/http/client';
import { withTimeout } from '@/core/http/withTimeout';
import { handleApiError } from '@/integrations/alerts/handleApiError';
import { type EventMetadata, type MessengerUser, messenger } from '@/integrations/messenger/messenger';
import { tryOrReport } from '@/integrations/tryOrReport';

/** After this time, the customer gets an error instead of the messenger. */
const LOGIN_TIMEOUT_MS = 10_000;

/** An earlier customer can still be logged in, for example because the app ended before their logout. */
const logIn = async (user: MessengerUser) => {
  const isSameSession = watchSession();
  const current = await messenger.getUser();
  if (current && current.email === user.email) return;
  if (current) await messenger.logOut();
  if (isSameSession()) await messenger.logIn(user);
};

export const intercomLogin = (user: MessengerUser) => tryOrReport(() => logIn(user));
export const intercomLogout = () => tryOrReport(messenger.logOut);
export const intercomUpdateUser = (user: MessengerUser) => tryOrReport(() => messenger.updateUser(user));
export const intercomLogEvent = (name: string, metadata: EventMetadata) =>
  tryOrReport(() => messenger.logEvent(name, metadata));
export const handleIntercomPushMessage = () => tryOrReport(messenger.handlePushMessage);

let isOpening = false;

/** Logs the customer in if the login after their sign-in has failed. Returns whether the messenger opened. */
const open = async ({ email }: MessengerUser, space: () => Promise<void>): Promise<boolean> => {
  if (isOpening) return false;
  isOpening = true;
  const isSameSession = watchSession();
  const isOpen = await tryOrReport(async () => {
    await withTimeout(logIn({ email }), LOGIN_TIMEOUT_MS);
    if (!isSameSession()) return false;
    await space();
    return true;
  });
  isOpening = false;
  if (isOpen === undefined) handleApiError(() => open({ email }, space));
  return isOpen ?? false;
};

export const intercomShowMessenger = (user: MessengerUser) => open(user, messenger.showConversations);
export const intercomShowHelpCenter = (user: MessengerUser) => open(user, messenger.showHelpCenter);
