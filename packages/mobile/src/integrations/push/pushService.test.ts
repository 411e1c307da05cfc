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

it('greets a newcomer once on an installation, and tries again after a failure', async () => {
  standIns.fail('push');
  await newUserTrigger();
  expect(notify).toHaveBeenCalledTimes(1);

  resetStandIns();
  await expect(newUserTrigger()).resolves.toBe(true);
  await expect(newUserTrigger()).resolves.toBe(false);
  expect(listCalls()).toEqual([['addTrigger', 'new-user', '1']]);
});

it('reports a failed login and lets the sign-in go on, but tells whoever asks a question', async () => {
  standIns.fail('push');
  await loginOneSignal({ public_id: 'user_1', email: 'camille@tolvik.test' });
  expect(notify).toHaveBeenCalledTimes(1);

  await expect(getOneSignalId()).rejects.toThrow();
  await expect(canRequestPermission()).rejects.toThrow();
});

it('asks the system only while the permission is missing', async () => {
  window.standInSettings = { push: { granted: true } };
  await expect(shouldRequestPermission()).resolves.toBe(false);
  expect(listCalls()).toEqual([['hasPermission']]);

  window.standInSettings = { push: { requestable: true } };
  await expect(shouldRequestPermission()).resolves.toBe(true);
});

it('hands a push to every screen that listens, though one of them leaves meanwhile', () => {
  const heard: string[] = [];
  const first = addOneSignalReceiveHandler(() => {
    heard.push('first');
    first.remove();
  });
  const second = () => heard.push('second');
  addOneSignalReceiveHandler(second);
  const { remove } = addOneSignalReceiveHandler(second);

  notifyOneSignalReceiveHandlers({});
  notifyOneSignalReceiveHandlers({});
  remove();
  notifyOneSignalReceiveHandlers({});
  expect(heard).toEqual(['first', 'second', 'second']);
});
