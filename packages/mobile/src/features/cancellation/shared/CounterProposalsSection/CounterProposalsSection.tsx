/*
 * Draws the section of a booking page about times that pros offer in place of the requested ones.
 * CounterProposalsSection holds the last answer in state. The list below writes it through
 * onAnswer, and the alerts and the obsolete modal read it, so feedback stays on screen when the
 * answered proposal leaves the list. CounterProposals fetches the proposals, but only while the
 * booking's status allows them. The alert about an accepted proposal depends on a prop instead of
 * this state.
 */
import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetCounterProposalsQuery } from '@/data/queries/counterProposals';
import { Alert } from '@/ui/alerts/Alert';
import { BookingSection } from '../BookingSection';
import { type Answer, CounterProposal, type CounterProposalProps } from './CounterProposal';
import { CounterProposalObsoleteModal } from './CounterProposalObsoleteModal';
import { RefusedCounterProposalAlert } from './RefusedCounterProposalAlert';

const t = translate('screens.booking_infos.counter_proposals');

/**
 * Marks each settled result: no proposals, a failed first load, or the list. It is absent while
 * the first load runs, so a test can wait for it.
 */
const COUNTER_PROPOSALS_FETCHED_TEST_ID = 'counter-proposals-fetched';

/** Keeps the alert below the round corners of the panel. */
const styles = StyleSheet.create({ alert: { marginTop: 10 } });

type ListProps = Omit<CounterProposalProps, 'counterProposal'>;

type CounterProposalsSectionProps = Omit<ListProps, 'onAnswer'> & {
  hasCounterProposalBeenAccepted?: boolean;
};

/** The other times that pros propose for a request, and the result of the customer's answer. */
export function CounterProposalsSection({
  hasCounterProposalBeenAccepted = false,
  ...props
}: CounterProposalsSectionProps) {
  const { booking } = props;
  // Shown above the list, because a proposal disappears when the customer has refused it, and when it expires.
  const [answer, setAnswer] = useState<Answer>({});
  // The setter replaces the whole answer, so closing the modal spreads the old one and changes
  // isTooLate alone. Without the spread, an error or a refused option would vanish with the modal.
  return (
    <View>
      <AcceptedCounterProposalAlert
        hasCounterProposalBeenAccepted={hasCounterProposalBeenAccepted}
        booking={booking}
      />
      <RefusedCounterProposalAlert booking={booking} refusedOptionValue={answer.refusedOptionValue} />
      {answer.error ? <Alert type="error" content={answer.error} style={styles.alert} /> : null}
      <CounterProposals {...props} onAnswer={setAnswer} />
      <CounterProposalObsoleteModal
        booking={booking}
        isOpen={answer.isTooLate ?? false}
        onPrimaryPress={() => setAnswer({ ...answer, isTooLate: false })}
      />
    </View>
  );
}

type AcceptedCounterProposalAlertProps = { hasCounterProposalBeenAccepted: boolean; booking: Booking };

/**
 * An order without an appointment shows nothing, even if the flag is set, because the message
 * needs a time to format.
 */
const AcceptedCounterProposalAlert = ({
  hasCounterProposalBeenAccepted,
  booking,
}: AcceptedCounterProposalAlertProps) =>
  hasCounterProposalBeenAccepted && isOrder(booking) && booking.appointment ? (
    <Alert
      type="success"
      style={styles.alert}
      content={t('.success_message', {
        proName: getProName(booking),
        newAppointment: formatDayAndTime(booking.appointment),
      })}
    />
  ) : null;

function CounterProposals(props: ListProps) {
  const { booking } = props;
  const isWaiting = mayHaveCounterProposals(booking);
  // A hook has to run on each render, so the status check goes in as `enabled` instead of an early
  // return above this call.
  const { data: counterProposals, error } = useGetCounterProposalsQuery({
    potentialPublicId: booking.public_id,
    enabled: isWaiting,
  });
  // The status is tested again here, so proposals that were loaded earlier are not drawn once the
  // booking can't have them. While data is undefined, the length comparison is false and loading
  // goes on to the next check.
  if (!isWaiting || counterProposals?.length === 0)
    return <View testID={COUNTER_PROPOSALS_FETCHED_TEST_ID} />;
  // Data wins over an error: if a later fetch fails while proposals are still there, the list
  // stays. The error shows only when there is nothing to list.
  if (!counterProposals)
    return error ? <Alert type="error" content={error} testID={COUNTER_PROPOSALS_FETCHED_TEST_ID} /> : null;
  return (
    <BookingSection
      title={t('.title', { count: counterProposals.length })}
      testID={COUNTER_PROPOSALS_FETCHED_TEST_ID}
    >
      {counterProposals.map((counterProposal) => (
        <CounterProposal key={counterProposal.public_id} counterProposal={counterProposal} {...props} />
      ))}
    </BookingSection>
  );
}
