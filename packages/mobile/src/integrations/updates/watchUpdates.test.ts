import { Alert, AppState, type AppStateStatus } from 'react-native';
import { initEnv } from '@/data/config/environment';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { withUpdatesPaused } from '@/integrations/updates/pauseUpdates';
import { updates } from '@/integrations/updates/updates';
import { watchUpdates } from './watchUpdates';

let changeState: (state: AppStateStatus) => void;

const changeStates = async (...states: AppStateStatus[]) => {
  states.forEach(changeState);
  await Promise.resolve();
  await Promise.resolve();
};
const leaveAndComeBack = () => changeStates('inactive', 'background', 'active');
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

it('installs a downloaded update the next time the customer returns to the app', async () => {
  initEnv('production');
  watchUpdates();
  await leaveAndComeBack();
  expect(countInstalls()).toBe(0);
  await leaveAndComeBack();
  expect(countInstalls()).toBe(1);
});

it('does not install an update after a system dialog, or while updates are paused', async () => {
  initEnv('production');
  watchUpdates();
  await leaveAndComeBack();

  await changeStates('inactive', 'active');
  await withUpdatesPaused(async () => {
    await leaveAndComeBack();
    await changeStates('background');
  });
  await changeStates('active');
  expect(countInstalls()).toBe(0);

  await leaveAndComeBack();
  expect(countInstalls()).toBe(1);
});

it('asks testers before it installs an update', async () => {
  initEnv('staging');
  watchUpdates();
  await leaveAndComeBack();
  await leaveAndComeBack();
  expect(countInstalls()).toBe(0);
  expect(Alert.alert).toHaveBeenCalled();
});
