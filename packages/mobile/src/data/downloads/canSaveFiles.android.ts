import { PermissionsAndroid, Platform } from 'react-native';

const ANDROID_10 = 29;

/** From Android 10 on, an app needs no permission for the files that it saves itself. */
export const canSaveFiles = async () => {
  if (Number(Platform.Version) >= ANDROID_10) return true;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
};
