import { formatPrimaryAppointmentWithDuration } from '@tolvik/common/bookings/appointmentTexts';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { HintText } from '../../lines/HintText';

const t = translate('basket');

type AppointmentProps = { appointment?: AppointmentSelection; duration?: number | null };

/** The start and the end of the appointment. */
export function Appointment({ appointment, duration }: AppointmentProps) {
  const header = { icon: 'clock-filled', iconLabel: t('.appointment_icon_label') };
  return appointment && duration ? (
    <Accordion
      {...header}
      title={formatPrimaryAppointmentWithDuration(appointment.primary, duration)}
      withToggle={false}
    />
  ) : (
    <Accordion {...header} title={t('.primary_appointment.title.default')}>
      <HintText>{t('.no_appointment_yet')}</HintText>
    </Accordion>
  );
}
