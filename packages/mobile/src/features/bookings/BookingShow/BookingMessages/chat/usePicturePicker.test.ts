import { act, renderHook } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { pickPicture } from '@/integrations/pictures/pickPicture';
import { usePicturePicker } from './usePicturePicker';

jest.mock('@/integrations/pictures/pickPicture', () => ({ pickPicture: jest.fn() }));

it('removes the error of the last attempt, so that screen readers read the next one', async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  const { result } = await renderHook(() => usePicturePicker(jest.fn()));
  jest.mocked(pickPicture).mockRejectedValueOnce(new Error('No permission'));
  await act(() => result.current.onAction('camera'));
  expect(result.current.imageError).toMatch(/^Error/);
  await act(() => result.current.onAction('gallery'));
  expect(result.current.imageError).toBe('');
});
