import AsyncStorage from '@react-native-async-storage/async-storage';
import { recordCalls } from '@/integrations/standIns';
import type { messenger as phoneMessenger } from './messenger';

const call = recordCalls('messenger');

/** Like the messenger itself, the stand-in remembers the customer after a restart of the app. */
const USER = 'MESSENGER-USER';

export const messenger: typeof phoneMessenger = {
  logIn: async (user) => {
    call('logIn', user);
    await AsyncStorage.setItem(USER, JSON.stringify(user));
  },
  getUser: async () => {
    const { email } = JSON.parse((await AsyncStorage.getItem(USER)) ?? '{}');
    return email ? { email } : undefined;
  },
  logOut: async () => {
    call('logOut');
    await AsyncStorage.removeItem(USER);
  },
  updateUser: async (user) => {
    call('updateUser', user);
    await AsyncStorage.mergeItem(USER, JSON.stringify(user));
  },
  logEvent: async (name, metadata) => call('logEvent', name, metadata),
  handlePushMessage: async () => call('handlePushMessage'),
  showConversations: async () => call('showConversations'),
  showHelpCenter: async () => call('showHelpCenter'),
};
