import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useGetCounterProposalsQuery } from '@/data/queries/counterProposals';
import { Alert } from '@/ui/alerts/Alert';
import { BookingSection } from '../BookingSection';
import { CounterProposal } from './CounterProposal';
import type { CounterProposalProps } from './counterProposalProps';

const t = translate('screens.booking_infos.counter_proposals');

const COUNTER_PROPOSALS_FETCHED_TEST_ID = 'counter-proposals-fetched';

/** All counter-proposals for a request that waits for a pro. */
export function CounterProposals(props: CounterProposalProps) {
  const { booking } = props;
  const isWaiting = mayHaveCounterProposals(booking);
  const { counterProposals, counterProposalsError } = useGetCounterProposalsQuery({
    potentialPublicId: booking.public_id,
    enabled: isWaiting,
  });

  // If a refetch fails, the proposals stay, with their open dialogs.
  if (isWaiting && !counterProposals && counterProposalsError)
    return <Alert type="error" content={counterProposalsError} testID={COUNTER_PROPOSALS_FETCHED_TEST_ID} />;
  if (isWaiting && !counterProposals) return null;
  if (!isWaiting || !counterProposals?.length) return <View testID={COUNTER_PROPOSALS_FETCHED_TEST_ID} />;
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
