import { useMutation, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { withProviders } from '@/testing/withProviders';
import { IN_BACKGROUND } from './queryClient';

describe('a failed change', () => {
  const render = async (read: () => Promise<string>, meta?: typeof IN_BACKGROUND) => {
    const change = () => Promise.reject(new Error('No response'));
    const { result } = await renderHook(
      () => ({
        shown: useQuery({ queryKey: ['shown'], queryFn: () => read() }),
        ...useMutation({ mutationFn: change, meta }),
      }),
      withProviders(),
    );
    return { result, fail: () => act(() => result.current.mutateAsync().catch(() => {})) };
  };

  const open = async (meta?: typeof IN_BACKGROUND) => {
    const read = jest.fn().mockResolvedValueOnce('before');
    const view = await render(read, meta);
    await waitFor(() => expect(view.result.current.shown.data).toBe('before'));
    return { ...view, read };
  };

  it('refetches the data on screen', async () => {
    const { read, result, fail } = await open();
    read.mockResolvedValue('after');
    await fail();
    await waitFor(() => expect(result.current.shown.data).toBe('after'));
  });

  it('keeps the old data, without an error, when the refetch fails too', async () => {
    const { read, result, fail } = await open();
    read.mockRejectedValue(new Error('No network'));
    await fail();
    await waitFor(() => expect(read).toHaveBeenCalledTimes(2));
    expect(result.current.shown).toMatchObject({ data: 'before', error: null });
  });

  it('repeats a first request that is still pending', async () => {
    const read = jest.fn(async () => 'after').mockReturnValueOnce(new Promise(() => {}));
    const { result, fail } = await render(read);
    await fail();
    await waitFor(() => expect(result.current.shown.data).toBe('after'));
  });

  it('does not refetch anything if it happened in the background', async () => {
    const { read, fail } = await open(IN_BACKGROUND);
    await fail();
    expect(read).toHaveBeenCalledTimes(1);
  });
});
