import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { Picture } from '@/core/http/filePart';

const MAX_SIDE_LENGTH = 1600;

/** Phones take photos that are much larger than needed, and slow to upload. */
const shrink = async ({ uri }: ImagePickerAsset, name: string): Promise<Picture> => {
  const bounds = { maxWidth: MAX_SIDE_LENGTH, maxHeight: MAX_SIDE_LENGTH };
  const picture = await ImageManipulator.manipulate(uri, bounds).renderAsync();
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG });
  return { uri: saved.uri, type: 'image/jpeg', name: name.replace(/(\.\w+)?$/, '.jpg') };
};

const open = async (source: 'camera' | 'gallery') => {
  if (source === 'gallery') return launchImageLibraryAsync();
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The customer refused access to the camera');
  return launchCameraAsync();
};

/** A photo from the camera or the gallery, or `undefined` if the customer cancels. */
export const pickPicture = async (source: 'camera' | 'gallery'): Promise<Picture | undefined> => {
  const [asset] = (await open(source)).assets ?? [];
  if (!asset) return undefined;
  const { uri, width, height, mimeType: type = 'image/jpeg', fileName } = asset;
  const name = fileName ?? 'photo.jpg';
  return Math.max(width, height) > MAX_SIDE_LENGTH ? shrink(asset, name) : { uri, type, name };
};
