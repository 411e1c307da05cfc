import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { memo } from 'react';
import { Separator } from '@/ui/cards/Separator';
import { ChangeProModal } from './ChangeProModal';
import { Pro } from './Pro';
import { ProRecurringChildcare } from './ProRecurringChildcare';
import type { ProBlockProps } from './proBlockProps';
import { useChangePro } from './useChangePro';

type ProSectionProps = Omit<ProBlockProps, 'booking' | 'pro' | 'change'> & { booking: Booking };

/** The pro of an order. Empty for a request, which has no pro yet. */
export const ProSection = memo(function ProSection({ booking, ...others }: ProSectionProps) {
  const change = useChangePro(booking, others.user);
  if (!isOrder(booking) || !booking.pro) return null;
  const Block = isRecurringChildcare(booking) ? ProRecurringChildcare : Pro;
  return (
    <>
      <Block booking={booking} pro={booking.pro} change={change} {...others} />
      <ChangeProModal {...change.changeProModal} />
      <Separator thickness={5} />
    </>
  );
});
