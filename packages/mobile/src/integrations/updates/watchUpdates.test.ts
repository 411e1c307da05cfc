import { Alert, AppState, type AppStateStatus } from 'react-native';
import { initEnv } from '@/core/config/environment';
import * as client from '@/core/http/client';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { updates } from '@/integrations/updates/updates';
import { watchUpdates } from './watchUpdates';

let changeState: (state: AppStateStatus) => void;
let isBusy: boolean;
const fetchUpdate = jest.spyOn(updates, 'fetch');
const fetchConfig = jest.spyOn(client, 'get');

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
  fetchConfig.mockReset().mockResolvedValue({});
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
    'a payment has ended just before the return',
    () => {
      isBusy = true;
      changeStates('background');
      isBusy = false;
      changeStates('active');
    },
  ],
  [
    'a link opens a screen just after the return',
    () => {
      changeStates('background', 'active');
      isBusy = true;
    },
  ],
  [
    'there is no network, without which the restarted app could not open',
    () => {
      fetchConfig.mockRejectedValueOnce(new Error('No network'));
      changeStates('background', 'active');
    },
  ],
  [
    'the customer opens a booking while the network is slow',
    () => {
      fetchConfig.mockImplementationOnce(async () => {
        isBusy = true;
        return {};
      });
      changeStates('background', 'active');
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
