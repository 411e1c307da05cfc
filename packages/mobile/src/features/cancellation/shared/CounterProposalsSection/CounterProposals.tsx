import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetCounterProposalsQuery } from '@/data/queries/counterProposals';
import { Alert } from '@/ui/alerts/Alert';
import { Separator } from '@/ui/cards/Separator';
import { Title } from '@/ui/typography/Title';
import { CounterProposal } from './CounterProposal';
import type { CounterProposalProps } from './counterProposalProps';

const t = translate('screens.booking_infos.counter_proposals');

const COUNTER_PROPOSALS_FETCHED_TEST_ID = 'counter-proposals-fetched';

const styles = StyleSheet.create({ list: { gap: 20, paddingTop: 20 } });

/** The offers among which the customer may choose, as long as the request waits for a pro. */
export function CounterProposals(props: CounterProposalProps) {
  const { booking } = props;
  const isWaiting = mayHaveCounterProposals(booking);
  const { counterProposals, counterProposalsError } = useGetCounterProposalsQuery({
    potentialPublicId: booking.public_id,
    enabled: isWaiting,
  });

  if (isWaiting && counterProposalsError)
    return <Alert type="error" content={counterProposalsError} testID={COUNTER_PROPOSALS_FETCHED_TEST_ID} />;
  if (isWaiting && !counterProposals) return null;
  if (!isWaiting || !counterProposals?.length) return <View testID={COUNTER_PROPOSALS_FETCHED_TEST_ID} />;
  return (
    <View style={styles.list} testID={COUNTER_PROPOSALS_FETCHED_TEST_ID}>
      <Title.MD role="heading">{t('.title', { count: counterProposals.length })}</Title.MD>
      {counterProposals.map((counterProposal) => (
        <CounterProposal key={counterProposal.public_id} counterProposal={counterProposal} {...props} />
      ))}
      <Separator thickness={5} />
    </View>
  );
}
