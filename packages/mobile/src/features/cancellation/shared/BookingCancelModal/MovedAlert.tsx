import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { hasMoved } from '@tolvik/common/bookings/hasMoved';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState } from 'react';
import { refetchInBackground } from '@/data/queries/queryClient';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('modals.booking_cancel');

type MovedAlertProps = {
  /** The date that the customer saw when choosing the session. */
  shownAppointment?: string | null;
  /** The latest date of the session. Undefined until it is loaded. */
  appointment?: string;
};

/** Says that the session has been moved since the customer chose to cancel it. */
export function MovedAlert({ shownAppointment, appointment }: MovedAlertProps) {
  // The booking on screen is refetched while the dialog covers it.
  const [initialAppointment] = useState(shownAppointment);
  const isMoved = hasMoved(initialAppointment, appointment);
  // When the dialog closes, the screen behind it may still show the old date.
  useEffect(() => (isMoved ? () => refetchInBackground() : undefined), [isMoved]);
  if (!isMoved) return null;
  return (
    <Alert
      type="error"
      title={t('alerts.booking_changed')}
      content={t('.session_moved', { date: formatDayAndTime(appointment) })}
    />
  );
}
