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
  ['as it is', {}, { uri: 'photo', type: 'image/heic', name: 'door.heic' }],
  ['made smaller', { height: 1601 }, { uri: 'smaller', type: 'image/jpeg', name: 'door.jpg' }],
  [
    'under some name',
    { fileName: null, mimeType: undefined },
    { uri: 'photo', type: 'image/jpeg', name: 'photo.jpg' },
  ],
])('gives a photo %s', async (_, particulars, expected) => {
  const assets = [{ ...photo, ...particulars }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets });
  await expect(pickPicture('gallery')).resolves.toEqual(expected);
});

it('gives none when the customer thinks better of it', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await expect(pickPicture('gallery')).resolves.toBeUndefined();
});

it('fails where the camera is not allowed', async () => {
  const refusal = { granted: false } as Awaited<ReturnType<typeof requestCameraPermissionsAsync>>;
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValueOnce(refusal);
  await expect(pickPicture('camera')).rejects.toThrow();
  expect(launchCameraAsync).not.toHaveBeenCalled();
});
