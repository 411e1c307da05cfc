import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { translate } from '@tolvik/common/texts/translate';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('screens.booking_infos.counter_proposals');

type AcceptedCounterProposalAlertProps = { booking: Booking; hasCounterProposalBeenAccepted?: boolean };

/** The order that has come out of a proposal. */
export const AcceptedCounterProposalAlert = ({
  booking,
  hasCounterProposalBeenAccepted = false,
}: AcceptedCounterProposalAlertProps) => {
  if (!hasCounterProposalBeenAccepted || !isOrder(booking) || !booking.appointment) return null;
  return (
    <Alert
      type="success"
      content={t('.success_message', {
        proName: booking.pro?.first_name ?? '',
        newAppointment: formatDate(booking.appointment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT),
      })}
    />
  );
};
