import { recordCalls } from '@/integrations/standIns';
import type { errorReports as phoneReports } from './errorReports';

const call = recordCalls('errors');

export const errorReports: typeof phoneReports = {
  start: (options) => call('start', options),
  capture: (error) => call('capture', error),
  setUser: (user) => call('setUser', user),
  followNavigation: () => call('followNavigation'),
  wrapRoot: (Root) => Root,
  reportState: () => (createStore) => createStore,
};
