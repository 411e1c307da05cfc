import { ImageManipulator } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { pickPicture } from './pickPicture';

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg' },
}));

const saveAsync = async () => ({ uri: 'smaller' });
jest
  .mocked(ImageManipulator.manipulate)
  .mockReturnValue({ renderAsync: async () => ({ saveAsync }) } as unknown as ReturnType<
    typeof ImageManipulator.manipulate
  >);

const photo = { uri: 'photo', width: 800, height: 1600, mimeType: 'image/heic', fileName: 'door.heic' };

it.each<[string, Partial<ImagePickerAsset>, object]>([
  ['unchanged', {}, { uri: 'photo', type: 'image/heic', name: 'door.heic' }],
  ['scaled down', { height: 1601 }, { uri: 'smaller', type: 'image/jpeg', name: 'door.jpg' }],
  [
    'with a default name and type',
    { fileName: null, mimeType: undefined },
    { uri: 'photo', type: 'image/jpeg', name: 'photo.jpg' },
  ],
])('returns a photo %s', async (_, changes, expected) => {
  const assets = [{ ...photo, ...changes }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets });
  await expect(pickPicture('gallery')).resolves.toEqual(expected);
});

it('returns nothing when the customer cancels', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await expect(pickPicture('gallery')).resolves.toBeUndefined();
});

it('fails when the customer refuses access to the camera', async () => {
  const refusal = { granted: false } as Awaited<ReturnType<typeof requestCameraPermissionsAsync>>;
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValueOnce(refusal);
  await expect(pickPicture('camera')).rejects.toThrow();
  expect(launchCameraAsync).not.toHaveBeenCalled();
});
