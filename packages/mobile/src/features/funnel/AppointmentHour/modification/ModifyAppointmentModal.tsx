/*
 * Shows the old time of a booking struck out above the new one and asks the customer to confirm
 * the change. The old values come from the previous booking in the store, the new ones from the
 * basket. Both recurrences go through getEffectiveWeeklyRecurrence with the same universe and
 * flag, so the two lines describe the same scope. PriceChange adds the prices below if they
 * differ. Confirming and cancelling are left to the callbacks of the parent.
 */
import { formatSecondaryAppointments } from '@tolvik/common/bookings/appointmentsByDay';
import {
  composeFormattedAppointmentRecurrence,
  formatPrimaryAppointmentCondensed,
} from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import type { Booking } from '@tolvik/common/bookings/types';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { useAppSelector } from '@/data/store/store';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getEffectiveWeeklyRecurrence } from './getEffectiveWeeklyRecurrence';
import { PriceChange } from './PriceChange';

const t = translate('modals.modify_appointment');

type ModifyAppointmentModalProps = {
  isOpen: boolean;
  closeModal: () => void;
  submitModification: () => void;
};

const styles = StyleSheet.create({ line: { marginTop: 10 } });

/**
 * Without a pro's name, uses the text that has no placeholder for it.
 */
const getQuestion = (booking: Booking) => {
  const proFirstName = getProName(booking);
  return proFirstName ? t('.text_with_pro', { proFirstName }) : t('.text');
};

/** Asks the customer to confirm the new time. */
export function ModifyAppointmentModal({
  isOpen,
  closeModal,
  submitModification,
}: ModifyAppointmentModalProps) {
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { universe, appointment, weekly_recurrence, updateAllOccurrences } = useAppSelector(
    ({ basket }) => basket,
  );
  // Has to stay below the selectors, because hooks must run in the same order on each render. The
  // code after it, getQuestion and PriceChange can count on a booking.
  if (!previousBooking) return null;

  // For a cleaning with 2 sessions per week this gives 2 if all occurrences change and 0 if only
  // one does. For other services it gives null.
  const getRecurrence = (recurrence?: number | null) =>
    getEffectiveWeeklyRecurrence(universe, updateAllOccurrences, recurrence);
  const newRecurrence = getRecurrence(weekly_recurrence);
  // The old line uses the recurrence of the previous booking, not that of the basket, because the
  // change may also affect the recurrence.
  const { formattedRecurrence } = composeFormattedAppointmentRecurrence(
    previousBooking.appointment,
    getRecurrence(previousBooking.weekly_recurrence),
  );
  return (
    <Modal
      isOpen={isOpen}
      title={t('.title')}
      secondaryButton={{ children: t('.cancel'), onPress: closeModal }}
      primaryButton={{ children: t('.confirm'), onPress: submitModification }}
    >
      <ModalContent>
        <Text.MDBold centered color={colors.error100}>
          {getQuestion(previousBooking)}
        </Text.MDBold>
        <Text centered strikedOut style={styles.line}>
          {capitalize(formattedRecurrence)}
        </Text>
        <Text centered style={styles.line}>
          {`**${t('.new_primary')}**`}
          {capitalize(formatPrimaryAppointmentCondensed(appointment.primary, newRecurrence))}
        </Text>
        {appointment.secondary.length > 0 ? (
          <Text centered style={styles.line}>
            {`**${t('.new_secondaries')}**`}
            {formatSecondaryAppointments(appointment.secondary, newRecurrence)}
          </Text>
        ) : null}
        <PriceChange previousBooking={previousBooking} />
      </ModalContent>
    </Modal>
  );
}
