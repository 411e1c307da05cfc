import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { Separator } from '@/ui/cards/Separator';
import { Pro } from './Pro';
import { ProRecurringChildcare } from './ProRecurringChildcare';
import type { ProBlockProps } from './proBlockProps';

type ProSectionProps = Omit<ProBlockProps, 'booking' | 'pro'> & { booking: Booking };

/** The pro of an order. Empty for a request, which has no pro yet. */
export const ProSection = ({ booking, ...others }: ProSectionProps) => {
  if (!isOrder(booking) || !booking.pro) return null;
  const Block = isRecurringChildcare(booking) ? ProRecurringChildcare : Pro;
  return (
    <>
      <Block booking={booking} pro={booking.pro} {...others} />
      <Separator thickness={5} />
    </>
  );
};
