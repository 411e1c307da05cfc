import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { Picture } from '@/data/http/filePart';
import { withUpdatesPaused } from '@/integrations/updates/pauseUpdates';

const LONGEST_SIDE = 1600;

/** Phones take far larger photos than anybody needs to see a front door. */
const shrink = async ({ uri }: ImagePickerAsset, name: string): Promise<Picture> => {
  const bounds = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE };
  const picture = await ImageManipulator.manipulate(uri, bounds).renderAsync();
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG });
  return { uri: saved.uri, type: 'image/jpeg', name: name.replace(/(\.\w+)?$/, '.jpg') };
};

const open = async (source: 'camera' | 'gallery') => {
  if (source === 'gallery') return launchImageLibraryAsync();
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The customer keeps the camera closed');
  return launchCameraAsync();
};

/** A photo, taken now or chosen among those on the phone; none when the customer thinks better of it. */
export const pickPicture = (source: 'camera' | 'gallery') =>
  withUpdatesPaused(async (): Promise<Picture | undefined> => {
    const [asset] = (await open(source)).assets ?? [];
    if (!asset) return undefined;
    const { uri, width, height, mimeType: type = 'image/jpeg', fileName } = asset;
    const name = fileName ?? 'photo.jpg';
    return Math.max(width, height) > LONGEST_SIDE ? shrink(asset, name) : { uri, type, name };
  });
