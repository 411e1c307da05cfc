/*
 * Renders at most one alert about the switch to other pros: the error if there is one, else a
 * success message for a potential with switched_to_preferred_pro_choice set, else nothing.
 */
import { isPotential } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('screens.booking_infos');

/** Keeps the alert below the round corners of the panel. */
const styles = StyleSheet.create({ alert: { marginTop: 10 } });

type SwitchedToPreferredProChoiceAlertProps = {
  booking: Booking;
  switchToPreferredProsError?: Error | null;
};

/** Says whether the request was sent to other pros. */
export const SwitchedToPreferredProChoiceAlert = ({
  booking,
  switchToPreferredProsError,
}: SwitchedToPreferredProChoiceAlertProps) => {
  // Checked first, so an error wins even if the booking is already marked as switched.
  if (switchToPreferredProsError)
    return <Alert type="error" content={switchToPreferredProsError} style={styles.alert} />;
  return isPotential(booking) && booking.switched_to_preferred_pro_choice ? (
    <Alert type="success" content={t('.switched_to_preferred_pro_alert')} style={styles.alert} />
  ) : null;
};
