/*
 * Brings together the data, choices and actions of a cancellation, and leaves the details to Intro
 * and ReasonsFactory. The cancellation info and the customer's choices determine which session is
 * concerned, and that session goes on to the actions. The intro is always part of the content,
 * while the reasons appear only once the conditions allow a cancellation.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetCancellationInfo } from '@/data/queries/cancellation';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { Select } from '@/ui/inputs/Select';
import { useShowNextStep } from '@/ui/layout/useShowNextStep';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { canBeCancelled, getSessionToCancel, hasFixedReason, isRecurrentOrder } from './cancelConditions';
import { CANCELLATION_INFO_LOADED_TEST_ID, Intro } from './Intro';
import { ReasonsFactory } from './ReasonsFactory';
import { type CancelActionsOptions, useCancelActions } from './useCancelActions';
import { useCancelChoices } from './useCancelChoices';

const t = translate('modals.booking_cancel');

/**
 * The two omitted options are worked out in the component, so the parent doesn't pass them.
 */
type BookingCancelModalProps = Omit<CancelActionsOptions, 'choices' | 'currentOrderCancellationInfo'> & {
  isOpen: boolean;
  /** The initial text of the comment. */
  cancellationMessage: string;
};

const styles = StyleSheet.create({ content: { gap: 20 } });

/**
 * Shows what a cancellation costs and asks for the reason. Below the reason, a panel offers to cancel, and for some
 * reasons also another way out, such as another pro.
 */
export function BookingCancelModal(props: BookingCancelModalProps) {
  const { isOpen, onClose, booking } = props;
  // Only orders have this info, so nothing is requested for a potential, nor for an order while
  // the modal is closed.
  const { data: cancellationData, error } = useGetCancellationInfo({
    booking,
    options: { enabled: isOpen && isOrder(booking) },
  });
  // The order of these steps matters: the session depends on the choices, for example one session
  // or all of them, and the actions need both.
  const choices = useCancelChoices(props);
  const conditions = { booking, cancellationData, ...choices };
  const currentOrderCancellationInfo = getSessionToCancel(conditions);
  const actions = useCancelActions({ ...props, choices, currentOrderCancellationInfo });
  const { cancelReasons, currentCancelReason } = choices;
  // The secondary reason comes first, so that choosing one counts as a new step even though the
  // main reason stays the same.
  const reasonField = useShowNextStep(choices.secondaryCancelReasonValue || currentCancelReason?.value);
  // Guards both the select and the panel below it. A booking with a fixed reason skips the select,
  // but still gets the panel if there is a current reason.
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
            <TopErrorAlert errors={actions.error} />
            <Intro
              booking={booking}
              cancellationData={cancellationData}
              error={error}
              currentOrderCancellationInfo={currentOrderCancellationInfo}
              choices={choices}
            />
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
