import {
  getAppointmentAccordionTitle,
  getAppointmentDescriptionIfNoSecondary,
} from '@tolvik/common/basket/basketAppointmentTexts';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { HintText } from '../lines/HintText';
import { MultipleCleaningAppointmentDetails } from './CleaningAppointmentDetails';

const t = translate('basket');

type CleaningAppointmentsProps = {
  appointment: AppointmentSelection;
  /** The day chosen on the calendar. */
  appointmentDate?: DateTime | null;
  weeklyRecurrence?: number | null;
};

export function MultipleCleaningAppointments({
  appointment,
  appointmentDate,
  weeklyRecurrence,
}: CleaningAppointmentsProps) {
  const { primary, secondary } = appointment;
  const count = secondary.length;
  const subtitleKey = weeklyRecurrence
    ? '.cleaning.appointment_hour.recurring_subtitle'
    : '.secondary_appointment';
  return (
    <Accordion
      icon="clock-filled"
      iconLabel={t('.appointment_icon_label')}
      title={getAppointmentAccordionTitle({ primary, appointmentDate, weeklyRecurrence })}
      subtitle={count > 0 ? <Text.SM>{t(subtitleKey, { count })}</Text.SM> : undefined}
    >
      {count > 0 ? (
        <MultipleCleaningAppointmentDetails appointment={appointment} weeklyRecurrence={weeklyRecurrence} />
      ) : (
        <HintText>
          {getAppointmentDescriptionIfNoSecondary({ primary, appointmentDate, weeklyRecurrence })}
        </HintText>
      )}
    </Accordion>
  );
}
