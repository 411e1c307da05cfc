import Intercom, { Space } from '@intercom/intercom-react-native';
import { firebase } from '@/integrations/firebase/firebase';

export type MessengerUser = { email?: string; customAttributes?: Record<string, string | number | boolean> };
export type EventMetadata = Record<string, string | number | boolean>;

/** On iOS, only Firebase hears where Apple sends the pushes of this phone. Without it, none of the messenger's arrive. */
const registerForPushes = async () => {
  const token = await firebase.getApplePushToken();
  if (token) await Intercom.sendTokenToIntercom(token);
};

/** The conversations of customers with our support. */
export const messenger = {
  logIn: async (user: MessengerUser) => {
    await Intercom.loginUserWithUserAttributes(user);
    await registerForPushes();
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
  /** The SDK itself opens what a tapped push announces. All that it needs is to get them. */
  handlePushMessage: registerForPushes,
  showConversations: async () => {
    await Intercom.present();
  },
  showHelpCenter: async () => {
    await Intercom.presentSpace(Space.helpCenter);
  },
};
