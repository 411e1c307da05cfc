import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { SingleCleaningAppointmentDetails } from './CleaningAppointmentDetails';

const t = translate('basket');

export const AppointmentDetails = ({ appointment }: { appointment: AppointmentSelection }) =>
  appointment.secondary.length > 0 ? (
    <SingleCleaningAppointmentDetails appointment={appointment} />
  ) : (
    <Text>{t('.secondary_appointment', { count: 0 })}</Text>
  );
