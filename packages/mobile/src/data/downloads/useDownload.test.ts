import { act, renderHook } from '@testing-library/react-native';
import { init, setAuthorizationToken } from '@/core/http/client';
import { files } from '@/integrations/files/files';
import { toFileName, useDownload } from './useDownload';

const invoice = { fileName: 'invoice 7', mimeType: 'application/pdf', path: 'https://host/7' } as const;

afterEach(() => jest.restoreAllMocks());

it.each([
  ['from our server with the token', 'https://host/7', { Authorization: 'a token' }],
  ['from another site without the token', 'https://host.evil/7', {}],
  ['over an unencrypted connection without the token', 'http://host/7', {}],
])('requests the file %s', async (_, path, headers) => {
  init('https://host/api/v1');
  const save = jest.spyOn(files, 'saveAndOpen').mockResolvedValue();
  setAuthorizationToken('a token');
  const { result } = await renderHook(() => useDownload({ ...invoice, path, notifier: jest.fn() }));
  await act(() => result.current.download());
  expect(save).toHaveBeenCalledWith({
    address: path,
    headers,
    name: 'invoice 7.pdf',
    mimeType: 'application/pdf',
  });
  expect(result.current).toMatchObject({ downloading: false, error: undefined });
});

it('shows and reports an error, and clears it on a retry', async () => {
  const failure = new Error('No invoice yet');
  const save = jest.spyOn(files, 'saveAndOpen').mockRejectedValueOnce(failure);
  const notifier = jest.fn();
  const { result } = await renderHook(() => useDownload({ ...invoice, notifier }));
  await act(() => result.current.download());
  expect(result.current).toMatchObject({ downloading: false, error: failure });
  expect(notifier).toHaveBeenCalledWith(failure);

  save.mockResolvedValueOnce();
  await act(() => result.current.download());
  expect(result.current.error).toBeUndefined();
});

it.each([
  ['tax_tolvik_2025_Zoé.pdf', 'tax_tolvik_2025_Zoé.pdf'],
  ['../../token%2F.pdf', '-..-token-2F.pdf'],
])('keeps the downloaded file %s inside its folder', (name, safe) => {
  expect(toFileName(name)).toBe(safe);
});
