import { renderHook } from '@testing-library/react-native';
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
import { usePushes } from './usePushes';

const QUERY_KEYS = {
  order: createBookingQueryKey('order_1', 'order'),
  pauses: createBookingPausesQueryKey('order_1', 'order'),
  otherOrder: createBookingQueryKey('order_2', 'order'),
  request: createBookingNextOrderIdQueryKey('potential_1', 'potential'),
  messages: MESSAGES_QUERY_KEY,
  nextPreview: NEXT_BOOKING_PREVIEW_QUERY_KEY,
  pastPreviews: [...BOOKING_PREVIEWS_QUERY_KEY, 'not_pending'],
};

beforeEach(() => {
  for (const key of Object.values(QUERY_KEYS)) queryClient.setQueryData(key, 'cached');
});
afterEach(() => queryClient.clear());

/** The names of the cached responses that will not be refetched. */
const listFreshResponses = () =>
  Object.entries(QUERY_KEYS)
    .filter(([, key]) => {
      const response = queryClient.getQueryState(key);
      return response?.data === 'cached' && !response.isInvalidated;
    })
    .map(([name]) => name);

it.each([
  ['new_message', 'order_1', ['order', 'pauses', 'otherOrder', 'request']],
  ['user_late', 'order_1', ['messages']],
  ['confirmed', 'order_1', ['messages', 'pastPreviews']],
  ['confirmed', undefined, ['messages', 'pastPreviews']],
])('after the push "%s" about %s, only %j stay fresh', async (event, id, fresh) => {
  await renderHook(() => usePushes({ isSignedIn: true, hasLaunched: true }));
  standIns.push.show({ type: 'order', event, id });
  expect(listFreshResponses()).toEqual(fresh);
});

it('passes pushes to the listening screens only while a customer is signed in', async () => {
  const handler = jest.fn();
  const { remove } = addOneSignalReceiveHandler(handler);
  const push = { type: 'order', event: 'new_message', id: 'order_1' };

  const { rerender } = await renderHook(
    (isSignedIn: boolean) => usePushes({ isSignedIn, hasLaunched: true }),
    { initialProps: false },
  );
  standIns.push.show(push);
  expect(handler).not.toHaveBeenCalled();
  expect(listFreshResponses()).toContain('messages');

  await rerender(true);
  standIns.push.show(undefined);
  standIns.push.show(push);
  expect(handler).toHaveBeenCalledTimes(1);
  expect(handler).toHaveBeenCalledWith({ additionalData: push });
  remove();
});
