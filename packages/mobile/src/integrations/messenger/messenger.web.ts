import { recordCalls } from '@/integrations/standIns';
import type { messenger as phoneMessenger } from './messenger';

const call = recordCalls('messenger');

export const messenger: typeof phoneMessenger = {
  logIn: async (user) => call('logIn', user),
  logOut: async () => call('logOut'),
  updateUser: async (user) => call('updateUser', user),
  logEvent: async (name, metadata) => call('logEvent', name, metadata),
  handlePushMessage: async () => call('handlePushMessage'),
  showConversations: async () => call('showConversations'),
  showHelpCenter: async () => call('showHelpCenter'),
};
