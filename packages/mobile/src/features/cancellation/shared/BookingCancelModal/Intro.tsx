import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import type { Booking, CancellationInfo } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useFeature } from '@/data/queries/features';
import { hasPaidMembership } from '@/data/session/membership';
import { useAppSelector } from '@/data/store/store';
import { Alert } from '@/ui/alerts/Alert';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { Loader } from '@/ui/layout/Loader';
import { useShowNextStep } from '@/ui/layout/useShowNextStep';
import { Text } from '@/ui/typography/Text';
import { AppointmentItem } from '../AppointmentItem';
import { getCancellableSessions, isRecurrentOrder } from './cancelConditions';
import type { RecurrentOrderCancelOption } from './cancelReasons';
import { FeesAlert } from './FeesAlert';
import type { CancelChoices } from './useCancelChoices';

const t = translate('modals.booking_cancel');

export const CANCELLATION_INFO_LOADED_TEST_ID = 'cancellation-info-loaded';

const styles = StyleSheet.create({ intro: { gap: 20 } });

type IntroProps = {
  booking: Booking;
  /** The conditions of an order. Undefined until they are loaded. */
  cancellationData?: CancellationInfo[];
  error: Error | null;
  /** The session that would be cancelled now, or the next one of several. */
  currentOrderCancellationInfo?: CancellationInfo;
  choices: CancelChoices;
};

/** Whether the booking can be cancelled, and what it costs. */
export function Intro(props: IntroProps) {
  const { booking, cancellationData, error } = props;
  if (error && !cancellationData)
    return <Alert type="error" content={error} testID={CANCELLATION_INFO_LOADED_TEST_ID} />;
  if (isOrder(booking) && !cancellationData) return <Loader />;
  return (
    <View style={styles.intro} testID={CANCELLATION_INFO_LOADED_TEST_ID}>
      {isRecurrentOrder(booking) ? <RecurrentOrderIntroText {...props} /> : <IntroText {...props} />}
    </View>
  );
}

/** For a request, or for an order with a single session. */
function IntroText({ booking, currentOrderCancellationInfo, choices }: IntroProps) {
  if (isOrder(booking) && !currentOrderCancellationInfo?.cancellable)
    return <Text>{t('.uncancellable')}</Text>;
  return (
    <>
      {!isOrder(booking) && isRecurringCleaning(booking) ? <ClubAlert /> : null}
      {currentOrderCancellationInfo && choices.isFeeDue ? (
        <FeesAlert orderCancellationInfo={currentOrderCancellationInfo} isForAll={false} />
      ) : null}
      <Text>{t('.found_your_pro')}</Text>
    </>
  );
}

const OPTIONS: RecurrentOrderCancelOption[] = ['only_this', 'all'];
const formatOption = (option: RecurrentOrderCancelOption) => t(`.recurrent_order_cancel.options.${option}`);

/** Asks whether to cancel all sessions or only one, and which one. */
function RecurrentOrderIntroText({
  booking,
  cancellationData,
  currentOrderCancellationInfo,
  choices,
}: IntroProps) {
  const hasClubForCleaning = useFeature('membership_cleaning');
  const { recurrentOrderCancelOption: option, selectedRecurrenceOrderPublicId: selectedId } = choices;
  const isForAll = option === 'all';
  const isFeeDue = choices.isFeeDue && (isForAll || selectedId !== undefined);
  const list = useShowNextStep(selectedId);
  return (
    <>
      <RadioButtons
        options={OPTIONS}
        selected={option}
        onSelect={choices.setRecurrentOrderCancelOption}
        formatOption={formatOption}
      />
      {isForAll && hasClubForCleaning && isCleaningReference(booking.universe) ? <ClubAlert /> : null}
      {option === 'only_this' ? (
        <View ref={list} role="radiogroup">
          {getCancellableSessions(booking, cancellationData).map(({ public_id, appointment }) => (
            <AppointmentItem
              key={public_id}
              appointment={appointment}
              isSelected={public_id === selectedId}
              onPress={() => choices.setSelectedRecurrenceOrderPublicId(public_id)}
            />
          ))}
        </View>
      ) : null}
      {currentOrderCancellationInfo && isFeeDue ? (
        <FeesAlert
          key={selectedId}
          orderCancellationInfo={currentOrderCancellationInfo}
          isForAll={isForAll}
        />
      ) : null}
      {option ? <Text>{t('.found_your_pro')}</Text> : null}
    </>
  );
}

/** Warns that the club benefits of a regular cleaning end with it. Customers who pay for the club keep them. */
function ClubAlert() {
  const isPaid = useAppSelector(({ users }) => hasPaidMembership(users.current));
  return isPaid ? null : (
    <Alert type="info" title={t('.tolvik_club.alert.title')} content={t('.tolvik_club.alert.content')} />
  );
}
