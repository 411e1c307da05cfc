// biome-ignore lint/correctness/useReactNativePlatformComponents: the test of an Android file
import { PermissionsAndroid, Platform } from 'react-native';
import { canSaveFiles } from './canSaveFiles.android';

it.each([
  [28, 'granted', true, 1],
  [28, 'denied', false, 1],
  [29, 'denied', true, 0],
] as const)(
  'on Android API %i with the permission %s, files can be saved: %s',
  async (version, permission, isAllowed, prompts) => {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    const request = jest.spyOn(PermissionsAndroid, 'request').mockReset().mockResolvedValue(permission);
    expect(await canSaveFiles()).toBe(isAllowed);
    expect(request).toHaveBeenCalledTimes(prompts);
  },
);
