import Intercom from '@intercom/intercom-react-native';
import { getAPNSToken } from '@react-native-firebase/messaging';
import { messenger } from './messenger';

jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: { loginUserWithUserAttributes: jest.fn(), sendTokenToIntercom: jest.fn() },
  Space: {},
}));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({ getMessaging: jest.fn(), getAPNSToken: jest.fn() }));
// In tests, paths with `@/` load the stand-ins. The relative path loads the module for phones.
jest.mock('@/integrations/firebase/firebase', () => jest.requireActual('../firebase/firebase'));

it('registers for push notifications once Apple has sent the push token', async () => {
  const apple = jest.mocked(getAPNSToken);
  apple.mockRejectedValueOnce(new Error('unregistered')).mockResolvedValueOnce(null);
  await messenger.logIn({ email: 'camille@tolvik.test' });
  await messenger.handlePushMessage();
  expect(Intercom.sendTokenToIntercom).not.toHaveBeenCalled();

  apple.mockResolvedValue('c0ffee');
  await messenger.handlePushMessage();
  expect(Intercom.sendTokenToIntercom).toHaveBeenCalledWith('c0ffee');
});
