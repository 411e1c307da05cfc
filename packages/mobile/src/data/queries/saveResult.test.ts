/*
 * Checks that `saveResult` shows the saved value at once, and then replaces it with the answer to
 * a new request.
 */
import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';
import { queryClient } from './queryClient';
import { saveResult } from './saveResult';

afterEach(() => queryClient.clear());

it('repeats a request that began before the change', async () => {
  // The first request never ends, so 'latest' can only come from a second one.
  const queryFn = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue('latest');
  // The subscription keeps the query active: invalidating an inactive one would not refetch it.
  const unsubscribe = new QueryObserver(queryClient, { queryKey: ['tip'], queryFn }).subscribe(() => {});
  saveResult(['tip'], 'changed');
  expect(queryClient.getQueryData(['tip'])).toBe('changed');
  await waitFor(() => expect(queryClient.getQueryData(['tip'])).toBe('latest'));
  unsubscribe();
});
