/*
 * Gathers what the booking screen needs into one object: the booking, its universe, their errors,
 * the dialogs and the ways to modify the booking. The context gives the ID and type, from which
 * the booking is queried; the booking then leads to the universe. The other hooks run from the
 * first render, so they receive undefined until the data arrives.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { refetchBookings } from '@/data/queries/bookingCache';
import { useGetBooking } from '@/data/queries/bookings';
import { useUniverseOfBooking } from '@/data/queries/universeAtDate';
import { usePushPermissionsRequest } from '@/features/home/shared/prompts/usePushPermissionsRequest';
import { BookingShowTabsContext } from '../BookingShowTabsContext';
import { useExclusiveProNoResponse } from '../exclusivePro/useExclusiveProNoResponse';
import { useLegacyModification } from '../modification/useLegacyModification';
import { useModification } from '../modification/useModification';
import { useMessagePushListener } from '../useMessagePushListener';
import { useBookingDialogs } from './useBookingDialogs';

/** The state that the sections of the screen share. */
export const useBookingInfos = () => {
  const { bookingId, bookingType, notification, hasCounterProposalBeenAccepted } =
    useContext(BookingShowTabsContext);
  const { data: booking, error: bookingError } = useGetBooking(bookingId, bookingType);
  const { data: universe, error: universeError } = useUniverseOfBooking(booking);

  // When the pro refuses a change, the server only sends the push of a new message.
  useMessagePushListener(booking?.public_id, () => {
    // A message about an order without a pending change leads to no refetch here.
    if (booking && isOrder(booking) && booking.pending_change_request) refetchBookings();
  });

  const track = useTrackBooking(booking);
  // As an effect event it reads the latest `track` without being a dependency, so a new `track`
  // alone does not send the view again.
  const trackView = useEffectEvent((viewed: Booking) => {
    const hasDeliveredOrders = isOrder(viewed) && Boolean(viewed.potential?.has_delivered_orders);
    track('BookingInfoView', { hasDeliveredOrders });
  });
  useEffect(() => {
    if (booking) trackView(booking);
  }, [booking]);

  const dialogs = useBookingDialogs(booking);
  const exclusivePro = useExclusiveProNoResponse({ booking, notification });
  // Off until the booking has loaded, and it stays off for recurring childcare.
  const pushPermission = usePushPermissionsRequest({
    isEnabled: Boolean(booking) && !isRecurringChildcare(booking),
  });
  const modification = useModification({ booking, universe });
  // Needs `closeCancelModal`, so `useBookingDialogs` must run before it.
  const legacyModification = useLegacyModification({
    booking,
    universe,
    closeCancelModal: dialogs.closeCancelModal,
  });

  // If two hooks return the same key, the later spread wins.
  return {
    booking,
    universe,
    bookingError,
    universeError,
    notification,
    hasCounterProposalBeenAccepted,
    ...dialogs,
    ...exclusivePro,
    ...pushPermission,
    ...modification,
    ...legacyModification,
  };
};

/** The state after the booking and its catalogue have loaded. */
export type LoadedBookingInfos = Omit<ReturnType<typeof useBookingInfos>, 'booking' | 'universe'> & {
  /**
   * Required here, so the sections need no checks for undefined.
   */
  booking: Booking;
  universe: Universe;
};
