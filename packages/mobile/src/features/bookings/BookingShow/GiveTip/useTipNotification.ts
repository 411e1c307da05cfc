import { useIsFetching } from '@tanstack/react-query';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { useEffect, useEffectEvent, useState } from 'react';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { isTipValid } from '@/features/basket/shared/wellness/tips';
import type { BookingNotification } from '@/navigation/params';
import { useHasRendered } from '@/ui/layout/useHasRendered';

type TipNotification = {
  notification?: BookingNotification;
  booking: Booking;
  openGiveTipModal: () => void;
};

/**
 * Opens the tip dialog once if a notification asks for it. Returns true if it is too late for a tip. This is only known
 * after a refetch, because the cached booking may be older than the session.
 */
export const useTipNotification = ({ notification, booking, openGiveTipModal }: TipNotification) => {
  const [status, setStatus] = useState<'pending' | 'handled' | 'too late'>(
    notification === 'order_tip' ? 'pending' : 'handled',
  );
  const queryKey = createBookingQueryKey(booking.public_id, booking.type);
  const isRefetching = useIsFetching({ queryKey, exact: true }) > 0;
  // The refetch starts only once the whole screen has mounted.
  const hasRendered = useHasRendered();
  const canBeTipped = isOrder(booking) && Boolean(booking.can_be_tipped);

  const handleNotification = useEffectEvent(() => {
    if (canBeTipped) openGiveTipModal();
    const isTooLate = !canBeTipped && !isTipValid(booking.tip_amount) && !isCancelled(booking);
    setStatus(isTooLate ? 'too late' : 'handled');
  });
  const canHandle = status === 'pending' && (canBeTipped || (hasRendered && !isRefetching));
  useEffect(() => {
    if (canHandle) handleNotification();
  }, [canHandle]);

  return status === 'too late';
};
