import { formatPrimaryAppointment } from '@tolvik/common/bookings/appointmentTexts';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { HintText } from '../lines/HintText';
import { SingleCleaningAppointmentDetails } from './CleaningAppointmentDetails';

const t = translate('basket');

const AppointmentDetails = ({ appointment }: { appointment: AppointmentSelection }) =>
  appointment.secondary.length > 0 ? (
    <SingleCleaningAppointmentDetails appointment={appointment} />
  ) : (
    <Text>{t('.secondary_appointment', { count: 0 })}</Text>
  );

type AppointmentsProps = { universe: Universe; appointment: AppointmentSelection };

/** When a wellness session takes place. */
export function Appointments({ universe, appointment }: AppointmentsProps) {
  const { primary, secondary } = appointment;
  const count = secondary.length;
  return (
    <Accordion
      icon="clock-filled"
      iconLabel={t('.appointment_icon_label')}
      title={primary ? formatPrimaryAppointment(primary) : t('.primary_appointment.title.default')}
      subtitle={count > 0 ? <Text.SM>{t('.secondary_appointment', { count })}</Text.SM> : undefined}
    >
      {primary ? (
        <AppointmentDetails appointment={appointment} />
      ) : (
        <HintText>
          {t('.primary_appointment.not_selected_yet.text', {
            universe: translateUnchecked(
              'basket.primary_appointment.not_selected_yet.universe',
              universe.reference,
            ),
          })}
        </HintText>
      )}
    </Accordion>
  );
}
