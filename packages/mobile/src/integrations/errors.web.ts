import type { errors as phoneErrors } from './errors';
import { listCalls } from './standIns';

const call = listCalls('errors');

export const errors: typeof phoneErrors = {
  start: (options) => call('start', options),
  capture: (error) => call('capture', error),
  setUser: (user) => call('setUser', user),
  followNavigation: () => call('followNavigation'),
  wrapRoot: (Root) => Root,
  reportState: () => (createStore) => createStore,
};
