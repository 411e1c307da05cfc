import { useQuery } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import {
  createBookingNextOrderIdQueryKey,
  createBookingPausesQueryKey,
  createBookingQueryKey,
} from '@/data/queries/bookingKeys';
import { BOOKING_PREVIEWS_QUERY_KEY, NEXT_BOOKING_PREVIEW_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { MESSAGES_QUERY_KEY } from '@/data/queries/messages';
import { queryClient } from '@/data/queries/queryClient';
import { addOneSignalReceiveHandler } from '@/integrations/push/pushService';
import { standIns } from '@/integrations/standIns';
import { withProviders } from '../../../jest/withProviders';
import { usePushes } from './usePushes';

const ANSWERS = {
  order: createBookingQueryKey('order_1', 'order'),
  pauses: createBookingPausesQueryKey('order_1', 'order'),
  otherOrder: createBookingQueryKey('order_2', 'order'),
  request: createBookingNextOrderIdQueryKey('potential_1', 'potential'),
  messages: MESSAGES_QUERY_KEY,
  nextPreview: NEXT_BOOKING_PREVIEW_QUERY_KEY,
  pastPreviews: [...BOOKING_PREVIEWS_QUERY_KEY, 'not_pending'],
};

beforeEach(() => {
  for (const key of Object.values(ANSWERS)) queryClient.setQueryData(key, 'known');
});
afterEach(() => queryClient.clear());

/** What the app still knows, without the answers that it will ask for again. */
const listFreshAnswers = () =>
  Object.entries(ANSWERS)
    .filter(([, key]) => {
      const answer = queryClient.getQueryState(key);
      return answer?.data === 'known' && !answer.isInvalidated;
    })
    .map(([name]) => name);

it.each([
  ['new_message', 'order_1', ['order', 'pauses', 'otherOrder', 'request']],
  ['user_late', 'order_1', ['otherOrder', 'request', 'messages']],
  ['confirmed', 'order_1', ['otherOrder', 'messages', 'pastPreviews']],
  ['confirmed', undefined, ['order', 'pauses', 'otherOrder', 'messages', 'pastPreviews']],
])('asks again for what "%s" of %s has changed, and for nothing else', async (event, id, fresh) => {
  await renderHook(() => usePushes({ isSignedIn: true, hasLaunched: true }));
  standIns.push.show({ type: 'order', event, id });
  expect(listFreshAnswers()).toEqual(fresh);
});

it('asks again when the first answer, on its way, may be older than the push', async () => {
  queryClient.clear();
  const answer = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue('written since');
  const { result } = await renderHook(() => {
    usePushes({ isSignedIn: true, hasLaunched: true });
    return useQuery({ queryKey: MESSAGES_QUERY_KEY, queryFn: () => answer() });
  }, withProviders());
  standIns.push.show({ type: 'order', event: 'new_message', id: 'order_1' });
  await waitFor(() => expect(result.current.data).toBe('written since'));
  expect(answer).toHaveBeenCalledTimes(2);
});

it('hands pushes to the screens that wait for them, for customers only', async () => {
  const handler = jest.fn();
  const { remove } = addOneSignalReceiveHandler(handler);
  const push = { type: 'order', event: 'new_message', id: 'order_1' };

  const { rerender } = await renderHook(
    (isSignedIn: boolean) => usePushes({ isSignedIn, hasLaunched: true }),
    { initialProps: false },
  );
  standIns.push.show(push);
  expect(handler).not.toHaveBeenCalled();
  expect(listFreshAnswers()).toContain('messages');

  await rerender(true);
  standIns.push.show(undefined);
  standIns.push.show(push);
  expect(handler).toHaveBeenCalledTimes(1);
  expect(handler).toHaveBeenCalledWith({ additionalData: push });
  remove();
});
