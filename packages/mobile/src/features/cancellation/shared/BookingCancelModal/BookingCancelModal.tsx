import { isOrder } from '@tolvik/common/bookings/bookingType';
import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { isRejection } from '@/core/http/ApiError';
import { useGetBooking } from '@/data/queries/bookings';
import { useGetCancellationInfo } from '@/data/queries/cancellation';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { Select } from '@/ui/inputs/Select';
import { useShowNextStep } from '@/ui/layout/useShowNextStep';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useBookingDialog } from '../bookingDialog/useBookingDialog';
import type { BookingCancelModalProps } from './bookingCancelModalProps';
import {
  canBeCancelled,
  getCancelSubject,
  getOrderCancellationInfo,
  hasFixedReason,
  hasOnlyLaterSessions,
  isRecurrentOrder,
} from './cancelConditions';
import { CANCELLATION_INFO_LOADED_TEST_ID, Intro } from './intro/Intro';
import { MovedAlert } from './MovedAlert';
import { ReasonsFactory } from './panels/ReasonsFactory';
import { useCancelActions } from './useCancelActions';
import { useCancelChoices } from './useCancelChoices';

const t = translate('modals.booking_cancel');

const styles = StyleSheet.create({ content: { gap: 20 } });

/** Asks for the reason, shows the fee and offers alternatives before the customer cancels a booking. */
export function BookingCancelModal(props: BookingCancelModalProps) {
  const { booking, onClose } = props;
  const cancellationInfo = useGetCancellationInfo({
    booking,
    options: { enabled: props.isOpen && isOrder(booking) },
  });
  const hasLaterSessions = hasOnlyLaterSessions(booking);
  const { data: next, error: nextError } = useGetBooking(getPotentialId(booking), 'potential', {
    enabled: props.isOpen && hasLaterSessions,
  });
  const choices = useCancelChoices(props);
  const cancellationData = cancellationInfo.data;
  const conditions = { booking, cancellationData, ...choices };
  const sessionToCancel = getOrderCancellationInfo(conditions);
  const actions = useCancelActions({
    ...props,
    choices,
    // Until the next session has loaded, the sessions that are left may be with another pro.
    isProUnknown: hasLaterSessions && !next && !nextError,
    ...sessionToCancel,
  });
  const isOpen = useBookingDialog({
    ...props,
    subject: getCancelSubject(booking, next),
    explanation: isRejection(actions.cancelBookingErrors) ? actions.cancelBookingErrors : undefined,
  });
  const { cancelReasons, currentCancelReason, selectedRecurrenceOrderPublicId: sessionId } = choices;
  const appointment = sessionToCancel.currentOrderCancellationInfo?.appointment;
  const reasonField = useShowNextStep(choices.secondaryCancelReasonValue || currentCancelReason?.value);
  const isPossible = canBeCancelled(conditions);
  return (
    <>
      {isOpen ? null : <View testID={CANCELLATION_INFO_LOADED_TEST_ID} />}
      <Modal
        isOpen={isOpen}
        onClose={onClose}
        title={t(isRecurrentOrder(booking) ? '.recurrent_order_cancel.titles.main' : '.title')}
      >
        <ModalContent>
          <View style={styles.content}>
            <TopErrorAlert errors={actions.errors} />
            <MovedAlert
              key={sessionId}
              shownAppointment={isRecurrentOrder(booking) ? sessionId && appointment : booking.appointment}
              appointment={appointment}
            />
            <Intro booking={booking} choices={choices} cancellationInfo={cancellationInfo} />
            {isPossible && !hasFixedReason(booking) ? (
              <View ref={reasonField}>
                <Select
                  options={cancelReasons}
                  value={currentCancelReason?.value}
                  onChange={choices.setCancelReasonValue}
                  placeholder={t('.reason_for_cancellation')}
                  hasMargin={false}
                />
              </View>
            ) : null}
            {isPossible && currentCancelReason ? (
              <ReasonsFactory
                booking={booking}
                currentCancelReason={currentCancelReason}
                choices={choices}
                actions={actions}
              />
            ) : null}
          </View>
        </ModalContent>
      </Modal>
    </>
  );
}
