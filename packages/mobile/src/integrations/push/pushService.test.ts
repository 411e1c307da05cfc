import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { resetStandIns, standIns } from '@/integrations/standIns';
import {
  addOneSignalReceiveHandler,
  canRequestPermission,
  getOneSignalId,
  loginOneSignal,
  newUserTrigger,
  notifyOneSignalReceiveHandlers,
  shouldRequestPermission,
} from './pushService';

const notify = jest.fn();
registerErrorNotifier({ notify, setUser: () => {} });

const listCalls = () => standIns.calls.map(({ operation, args }) => [operation, ...args]);

afterEach(() => {
  resetStandIns();
  notify.mockClear();
  window.standInSettings = undefined;
});

it('triggers the welcome message once per installation, and retries after a failure', async () => {
  standIns.fail('push');
  await newUserTrigger();
  expect(notify).toHaveBeenCalledTimes(1);

  resetStandIns();
  await expect(newUserTrigger()).resolves.toBe(true);
  await expect(newUserTrigger()).resolves.toBe(false);
  expect(listCalls()).toEqual([['addTrigger', 'new-user', '1']]);
});

it('reports a failed login without throwing, but throws when the id or the permission can not be read', async () => {
  standIns.fail('push');
  await loginOneSignal({ public_id: 'user_1', email: 'camille@tolvik.test' });
  expect(notify).toHaveBeenCalledTimes(1);

  await expect(getOneSignalId()).rejects.toThrow();
  await expect(canRequestPermission()).rejects.toThrow();
});

it('asks whether the permission can be requested only while it is missing', async () => {
  window.standInSettings = { push: { granted: true } };
  await expect(shouldRequestPermission()).resolves.toBe(false);
  expect(listCalls()).toEqual([['hasPermission']]);

  window.standInSettings = { push: { requestable: true } };
  await expect(shouldRequestPermission()).resolves.toBe(true);
});

it('passes a push to every handler, even if one of them removes itself', () => {
  const received: string[] = [];
  const first = addOneSignalReceiveHandler(() => {
    received.push('first');
    first.remove();
  });
  const second = () => received.push('second');
  addOneSignalReceiveHandler(second);
  const { remove } = addOneSignalReceiveHandler(second);

  notifyOneSignalReceiveHandlers({});
  notifyOneSignalReceiveHandlers({});
  remove();
  notifyOneSignalReceiveHandlers({});
  expect(received).toEqual(['first', 'second', 'second']);
});
