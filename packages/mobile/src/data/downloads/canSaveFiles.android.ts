import { PermissionsAndroid, Platform } from 'react-native';

const ANDROID_10 = 29;

/** Since Android 10, an app needs no permission to save its own files. */
export const canSaveFiles = async () => {
  if (Number(Platform.Version) >= ANDROID_10) return true;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
};
