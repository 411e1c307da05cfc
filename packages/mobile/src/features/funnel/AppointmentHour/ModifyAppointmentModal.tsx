/*
 * Asks for confirmation before a booking is moved, with the old time struck out above the new one.
 * The old values come from the previous booking and the new ones from the basket, and both pass
 * through the same recurrence rule so that the texts can be compared. PriceChange adds the two
 * prices when they differ. The modal changes nothing itself: its buttons call the functions
 * received from the parent.
 */
import { formatSecondaryAppointments } from '@tolvik/common/bookings/appointmentsByDay';
import {
  composeFormattedAppointmentRecurrence,
  formatPrimaryAppointmentCondensed,
} from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import type { Booking } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { capitalize } from '@tolvik/common/format/capitalize';
import { formatPriceWithDuration } from '@tolvik/common/format/prices';
import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketDuration } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.modify_appointment');

const styles = StyleSheet.create({ line: { marginTop: 10 }, previous: { marginTop: 15 } });

/** The old and the new price, if the new time changes the price. */
const PriceChange = ({ previousBooking }: { previousBooking: Booking }) => {
  // A booking without a total counts as 0, so any other new price is shown as a change.
  const { universe, total_price: previousPrice = 0, has_membership } = previousBooking;
  const prices = useBasketPrices();
  const duration = useAppSelector(getBasketDuration);
  // The prices come from the basket as it is now, but the membership from the old booking.
  const newPrice = getTotalPriceToPay({ prices, hasMembership: Boolean(has_membership) });
  // With 80 before and 80 now, nothing is shown. With 80 and 95, both lines appear, the 80 struck
  // out.
  if (newPrice === previousPrice) return null;

  // Only cleaning shows a duration next to the price. Each total gets its own: the booking's for
  // the old price, the basket's for the new one.
  const formatTotal = (price: number, minutes?: number | null) =>
    formatPriceWithDuration(price, isCleaningReference(universe) ? minutes : null);
  return (
    <>
      <Text centered style={styles.previous}>
        {`**${t('.previous_price')}**`}
        <Text strikedOut>{formatTotal(previousPrice, previousBooking.duration)}</Text>
      </Text>
      <Text centered>
        {`**${t('.new_price')}**`}
        {formatTotal(newPrice, duration)}
      </Text>
    </>
  );
};

/** Sessions per week. 0 if the customer changes only one session of a regular cleaning. */
const getEffectiveWeeklyRecurrence = (
  universe: UniverseReference,
  shouldUpdateAllOccurrences: boolean,
  weeklyRecurrence?: number | null,
) => {
  // Three kinds of result: null outside cleaning, 0 for a single session, otherwise the given
  // count. A cleaning held 2 times a week gives 2 when all sessions change and 0 when one does.
  if (!isCleaningReference(universe)) return null;
  return shouldUpdateAllOccurrences ? weeklyRecurrence : 0;
};

type ModifyAppointmentModalProps = {
  isOpen: boolean;
  closeModal: () => void;
  /**
   * Called by the confirm button, which doesn't call closeModal as well. Closing after a
   * confirmation is up to the parent.
   */
  submitModification: () => void;
};

const getQuestion = (booking: Booking) => {
  // Without a name the question uses a text that doesn't mention the pro, so no gap is left in the
  // sentence.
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
  // There is nothing to compare without a previous booking. The return stands after both
  // selectors, which keeps the order of hooks the same when the booking appears or is reset.
  if (!previousBooking) return null;

  // Universe and update flag are taken from the basket for both calls; only the weekly count
  // differs. Going from 1 to 2 sessions for all occurrences gives 1 for the old text and 2 for the
  // new one.
  const getRecurrence = (recurrence?: number | null) =>
    getEffectiveWeeklyRecurrence(universe, updateAllOccurrences, recurrence);
  const newRecurrence = getRecurrence(weekly_recurrence);
  const { formattedRecurrence } = composeFormattedAppointmentRecurrence(
    previousBooking.appointment,
    getRecurrence(previousBooking.weekly_recurrence),
  );
  // The alternatives are left out when there are none, so their heading never stands alone.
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
