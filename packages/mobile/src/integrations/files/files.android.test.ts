// biome-ignore lint/correctness/useReactNativePlatformComponents: tests are never part of a bundle.
import { type PermissionStatus, PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { setAuthorizationToken } from '@/core/http/client';
import { files } from './files.android';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: jest.fn(),
    fs: { dirs: { LegacyDownloadDir: '/sdcard/Download' } },
    android: { actionViewIntent: jest.fn() },
  },
}));

const { android, config } = jest.mocked(ReactNativeBlobUtil);
const headers = { Authorization: 'token' };

const save = (fetch: jest.Mock) => {
  config.mockReset().mockReturnValue({ fetch } as never);
  return files.saveAndOpen({
    address: 'https://host/7',
    headers,
    name: 'invoice.pdf',
    mimeType: 'application/pdf',
  });
};

it.each<[string, number, PermissionStatus | undefined, object | undefined]>([
  ['on Android 14, without asking for a permission', 34, undefined, { storeInDownloads: true }],
  ['on Android 9, with the permission', 28, 'granted', { path: '/sdcard/Download/invoice.pdf' }],
  ['on Android 9, but not after a refusal', 28, 'denied', undefined],
])('saves a document in "Downloads" %s', async (_, version, answer = 'never_ask_again', destination) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  const fetch = jest.fn().mockResolvedValue({ path: () => 'the saved file' });
  await save(fetch);
  if (!destination) return expect(config).not.toHaveBeenCalled();
  const addAndroidDownloads = { useDownloadManager: true, notification: true, ...destination };
  expect(config).toHaveBeenCalledWith({ addAndroidDownloads: expect.objectContaining(addAndroidDownloads) });
  expect(fetch).toHaveBeenCalledWith('GET', 'https://host/7', headers);
  expect(android.actionViewIntent).toHaveBeenCalledWith('the saved file', 'application/pdf');
});

it('does not open a document that arrives after the customer has signed out', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  android.actionViewIntent.mockClear();
  setAuthorizationToken('token');
  await save(
    jest.fn(async () => {
      setAuthorizationToken(null);
      return { path: () => 'the saved file' };
    }),
  );
  expect(android.actionViewIntent).not.toHaveBeenCalled();
});
