import Intercom, { Space } from '@intercom/intercom-react-native';

export type MessengerUser = { email?: string; customAttributes?: Record<string, string | number | boolean> };
export type EventMetadata = Record<string, string | number | boolean>;

/** The conversations of customers with our support. */
export const messenger = {
  logIn: async (user: MessengerUser) => {
    await Intercom.loginUserWithUserAttributes(user);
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
  /** Opens what a tapped push of the messenger announces. The SDK does so by itself; nothing is left to ask. */
  handlePushMessage: async () => {},
  showConversations: async () => {
    await Intercom.present();
  },
  showHelpCenter: async () => {
    await Intercom.presentSpace(Space.helpCenter);
  },
};
