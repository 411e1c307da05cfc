/*
 * Checks what a failed mutation does to data on screen. `open` renders a query that has loaded
 * 'before' next to a mutation that rejects, and returns the mocked read, so that a test can choose
 * what the refetch will bring. The failure itself must start the refetch: the tests don't call it.
 */
import { useMutation, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { withProviders } from '@/testing/withProviders';
import { IN_BACKGROUND } from './queryClient';

describe('a failed change', () => {
  const open = async (meta?: typeof IN_BACKGROUND) => {
    const read = jest.fn().mockResolvedValueOnce('before');
    const { result } = await renderHook(
      () => ({
        shown: useQuery({ queryKey: ['shown'], queryFn: () => read() }),
        ...useMutation({ mutationFn: () => Promise.reject(new Error('No response')), meta }),
      }),
      withProviders(),
    );
    await waitFor(() => expect(result.current.shown.data).toBe('before'));
    // The rejection is expected, so it is caught here. Otherwise it would fail the test.
    return { read, result, fail: () => act(() => result.current.mutateAsync().catch(() => {})) };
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
    // Waits for the second read first: 'before' without an error is also the state before the
    // refetch, so the next check alone would prove nothing.
    await waitFor(() => expect(read).toHaveBeenCalledTimes(2));
    expect(result.current.shown).toMatchObject({ data: 'before', error: null });
  });

  it('does not refetch anything if it happened in the background', async () => {
    const { read, fail } = await open(IN_BACKGROUND);
    await fail();
    expect(read).toHaveBeenCalledTimes(1);
  });
});
