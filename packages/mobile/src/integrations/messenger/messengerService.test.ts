import AsyncStorage from '@react-native-async-storage/async-storage';
import { setAuthorizationToken } from '@/core/http/client';
import { showAlert } from '@/integrations/alerts/nativeAlert';
import { messenger } from '@/integrations/messenger/messenger';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { intercomLogin, intercomShowHelpCenter, intercomShowMessenger } from './messengerService';

jest.mock('@/integrations/alerts/nativeAlert', () => ({ showAlert: jest.fn() }));

const CAMILLE = { email: 'camille@tolvik.test' };
const OLIVER = { email: 'oliver@tolvik.test' };

const listCalls = () => standIns.calls.map(({ operation }) => operation);

beforeEach(async () => {
  await AsyncStorage.clear();
  resetStandIns();
  jest.mocked(showAlert).mockClear();
});

it('opens the chat of a customer who is logged in', async () => {
  await intercomLogin(CAMILLE);
  expect(await intercomShowMessenger(CAMILLE)).toBe(true);
  expect(listCalls()).toEqual(['logIn', 'showConversations']);
});

it('logs the customer in before it opens if the first login has failed', async () => {
  standIns.fail('messenger');
  await intercomLogin(CAMILLE);
  resetStandIns();
  expect(await intercomShowHelpCenter(CAMILLE)).toBe(true);
  expect(listCalls()).toEqual(['logIn', 'showHelpCenter']);
});

it('never opens the chat of the previous customer, even if their logout has failed', async () => {
  await intercomLogin(CAMILLE);
  standIns.fail('messenger');
  expect(await intercomShowMessenger(OLIVER)).toBe(false);
  expect(listCalls()).not.toContain('showConversations');

  resetStandIns();
  expect(await intercomShowMessenger(OLIVER)).toBe(true);
  expect(listCalls()).toEqual(['logOut', 'logIn', 'showConversations']);
  expect(await messenger.getUser()).toEqual(OLIVER);
});

it('offers to retry when the login fails', async () => {
  standIns.fail('messenger');
  expect(await intercomShowMessenger(CAMILLE)).toBe(false);
  resetStandIns();
  jest.mocked(showAlert).mock.lastCall?.[0].buttons[0]?.onPress?.();
  await new Promise(setImmediate);
  expect(listCalls()).toEqual(['logIn', 'showConversations']);
});

it('opens once on a double press, and not after a sign-out', async () => {
  const first = intercomShowMessenger(CAMILLE);
  expect(await intercomShowMessenger(CAMILLE)).toBe(false);
  expect(await first).toBe(true);
  expect(listCalls()).toEqual(['logIn', 'showConversations']);

  resetStandIns();
  const late = intercomShowMessenger(CAMILLE);
  setAuthorizationToken('token of the next customer');
  expect(await late).toBe(false);
  expect(listCalls()).toEqual([]);
  expect(showAlert).not.toHaveBeenCalled();
});
