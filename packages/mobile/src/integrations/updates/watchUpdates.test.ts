import { Alert, AppState, type AppStateStatus } from 'react-native';
import { initEnv } from '@/core/config/environment';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { updates } from '@/integrations/updates/updates';
import { watchUpdates } from './watchUpdates';

let changeState: (state: AppStateStatus) => void;
let isBusy: boolean;
const fetchUpdate = jest.spyOn(updates, 'fetch');

const changeStates = (...states: AppStateStatus[]) => states.forEach(changeState);
const wait = () => jest.advanceTimersByTimeAsync(1000);
const leaveAndComeBack = async () => {
  changeStates('inactive', 'background', 'active');
  await wait();
};
const countInstalls = () => standIns.calls.filter(({ operation }) => operation === 'install').length;

/** Opens the app, and downloads an update. */
const start = async (environment: 'production' | 'staging') => {
  initEnv(environment);
  watchUpdates(() => !isBusy);
  await leaveAndComeBack();
  expect(fetchUpdate).toHaveBeenCalledTimes(1);
  expect(countInstalls()).toBe(0);
};

beforeEach(() => {
  jest.useFakeTimers();
  resetStandIns();
  isBusy = false;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = listener as typeof changeState;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  fetchUpdate.mockClear().mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

it('installs a downloaded update the next time the customer returns to the app', async () => {
  await start('production');
  await leaveAndComeBack();
  expect(countInstalls()).toBe(1);
});

it('downloads an update during a booking too, so that the next launch can install it', async () => {
  isBusy = true;
  await start('production');
});

it.each([
  [
    'a booking is open',
    () => {
      isBusy = true;
      changeStates('background', 'active');
    },
  ],
  [
    'a link opens a screen just after the return',
    () => {
      changeStates('background', 'active');
      isBusy = true;
    },
  ],
  ['a system dialog closes', () => changeStates('inactive', 'active')],
  ['the customer leaves again at once', () => changeStates('background', 'active', 'background')],
])('waits for another return when %s', async (_, comeBack) => {
  await start('production');
  comeBack();
  await wait();
  expect(countInstalls()).toBe(0);

  isBusy = false;
  await leaveAndComeBack();
  expect(countInstalls()).toBe(1);
});

it('asks testers before it installs an update', async () => {
  await start('staging');
  await leaveAndComeBack();
  expect(countInstalls()).toBe(0);
  expect(Alert.alert).toHaveBeenCalled();
});
