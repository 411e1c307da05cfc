/*
 * Shows a success alert with the pro's name and the new time. The flag alone is not enough: the
 * booking must be an order and have an appointment.
 */
import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('screens.booking_infos.counter_proposals');

/** Keeps the alert below the round corners of the panel. */
const styles = StyleSheet.create({ alert: { marginTop: 10 } });

type AcceptedCounterProposalAlertProps = { booking: Booking; hasCounterProposalBeenAccepted?: boolean };

/** Confirms the new time after the customer has accepted a proposal. */
export const AcceptedCounterProposalAlert = ({
  booking,
  hasCounterProposalBeenAccepted = false,
}: AcceptedCounterProposalAlertProps) => {
  // The checks also narrow the type, so the alert below can format the appointment without a
  // fallback. A flag that is left out counts as false, and nothing is drawn.
  if (!hasCounterProposalBeenAccepted || !isOrder(booking) || !booking.appointment) return null;
  return (
    <Alert
      type="success"
      style={styles.alert}
      content={t('.success_message', {
        proName: getProName(booking),
        newAppointment: formatDayAndTime(booking.appointment),
      })}
    />
  );
};
