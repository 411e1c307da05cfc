/*
 * Checks that `useRefetchBooking` invalidates the cached booking when its tab gains focus, by
 * switching a mocked `useIsFocused` between two renders.
 */
import { useIsFocused } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { withProviders } from '@/testing/withProviders';
import { useRefetchBooking } from './useRefetchBooking';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

const key = createBookingQueryKey(cleaningOrder.public_id, 'order');

afterEach(() => queryClient.clear());

it('refetches the booking when the customer returns to it', async () => {
  // Without a cached entry there would be no query state to inspect.
  queryClient.setQueryData(key, cleaningOrder);
  // Mounting without focus must leave the entry valid; otherwise the second check would prove
  // nothing about the return.
  jest.mocked(useIsFocused).mockReturnValue(false);
  const { rerender } = await renderHook(() => useRefetchBooking(cleaningOrder), withProviders());
  expect(queryClient.getQueryState(key)?.isInvalidated).toBe(false);
  jest.mocked(useIsFocused).mockReturnValue(true);
  await rerender({});
  expect(queryClient.getQueryState(key)?.isInvalidated).toBe(true);
});
