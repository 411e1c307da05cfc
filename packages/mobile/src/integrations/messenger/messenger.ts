import Intercom, { Space } from '@intercom/intercom-react-native';
import { firebase } from '@/integrations/firebase/firebase';

export type MessengerUser = { email?: string; customAttributes?: Record<string, string | number | boolean> };
export type EventMetadata = Record<string, string | number | boolean>;

/** On iOS, only Firebase receives the push token from Apple. The messenger needs it to send push notifications. */
const registerForPushes = async () => {
  const token = await firebase.getApplePushToken();
  if (token) await Intercom.sendTokenToIntercom(token);
};

/** The chat between customers and our support. */
export const messenger = {
  logIn: async (user: MessengerUser) => {
    await Intercom.loginUserWithUserAttributes(user);
    await registerForPushes();
  },
  /** The customer who is logged in. The SDK remembers them after a restart of the app, though not always on Android. */
  getUser: async (): Promise<MessengerUser | undefined> => {
    if (!(await Intercom.isUserLoggedIn())) return undefined;
    const { email } = await Intercom.fetchLoggedInUserAttributes();
    return { email };
  },
  logOut: async () => {
    await Intercom.logout();
  },
  updateUser: async (user: MessengerUser) => {
    await Intercom.updateUser(user);
  },
  logEvent: async (name: string, metadata: EventMetadata) => {
    await Intercom.logEvent(name, metadata);
  },
  /** The SDK opens tapped push notifications itself. It only needs the push token. */
  handlePushMessage: registerForPushes,
  showConversations: async () => {
    await Intercom.present();
  },
  showHelpCenter: async () => {
    await Intercom.presentSpace(Space.helpCenter);
  },
};
