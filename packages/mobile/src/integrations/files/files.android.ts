import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { watchSession } from '@/core/http/client';
import type { files as iosFiles } from './files';

const ANDROID_10 = 29;

/** Since Android 10, apps can save to "Downloads" without a permission. The newest versions refuse to ask for it. */
const getDestination = async (name: string) => {
  if (Number(Platform.Version) >= ANDROID_10) return { storeInDownloads: true };
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  if (answer !== 'granted') return;
  return { path: `${ReactNativeBlobUtil.fs.dirs.LegacyDownloadDir}/${name}` };
};

export const files: typeof iosFiles = {
  /** The system's download manager also shows a notification, from which the customer can open the file again. */
  saveAndOpen: async ({ address, headers, name, mimeType }) => {
    const isSameSession = watchSession();
    const destination = await getDestination(name);
    if (!destination) return;
    const response = await ReactNativeBlobUtil.config({
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        mediaScannable: true,
        title: name,
        mime: mimeType,
        ...destination,
      },
    }).fetch('GET', address, headers);
    if (isSameSession()) await ReactNativeBlobUtil.android.actionViewIntent(response.path(), mimeType);
  },
  // The files in "Downloads" belong to the customer.
  deleteAll: () => {},
};
