import { Alert, AppState, type AppStateStatus } from 'react-native';
import { initEnv } from '@/data/config/environment';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { withUpdatesPaused } from '@/integrations/updates/pauseUpdates';
import { updates } from '@/integrations/updates/updates';
import { watchUpdates } from './watchUpdates';

let changeState: (state: AppStateStatus) => void;

const goThrough = async (...states: AppStateStatus[]) => {
  states.forEach(changeState);
  await Promise.resolve();
  await Promise.resolve();
};
const leaveAndComeBack = () => goThrough('inactive', 'background', 'active');
const countInstalls = () => standIns.calls.filter(({ operation }) => operation === 'install').length;

beforeEach(() => {
  resetStandIns();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = listener as typeof changeState;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.spyOn(updates, 'fetch').mockResolvedValue(true);
});

it('installs what it found when the customer comes back the next time', async () => {
  initEnv('production');
  watchUpdates();
  await leaveAndComeBack();
  expect(countInstalls()).toBe(0);
  await leaveAndComeBack();
  expect(countInstalls()).toBe(1);
});

it('never restarts the app for a system dialog, or for a customer whom it sent elsewhere', async () => {
  initEnv('production');
  watchUpdates();
  await leaveAndComeBack();

  await goThrough('inactive', 'active');
  await withUpdatesPaused(async () => {
    await leaveAndComeBack();
    await goThrough('background');
  });
  await goThrough('active');
  expect(countInstalls()).toBe(0);

  await leaveAndComeBack();
  expect(countInstalls()).toBe(1);
});

it('lets testers choose the moment', async () => {
  initEnv('staging');
  watchUpdates();
  await leaveAndComeBack();
  await leaveAndComeBack();
  expect(countInstalls()).toBe(0);
  expect(Alert.alert).toHaveBeenCalled();
});
