import type { Booking, CounterProposal as CounterProposalRecord } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { isRejection } from '@/core/http/ApiError';
import { toBookingParams } from '@/data/queries/bookingKeys';
import {
  useAcceptCounterProposalMutation,
  useRefuseCounterProposalMutation,
} from '@/data/queries/counterProposals';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { useModalObject } from '@/ui/modals/useModalObject';
import type { ModificationCallbacks } from '../modificationCallbacks';
import { AcceptCounterProposalModal } from './AcceptCounterProposalModal';
import { ProHeader } from './ProHeader';
import { ProposedTimes } from './ProposedTimes';
import { RefuseCounterProposalModal } from './RefuseCounterProposalModal';
import type { CounterProposalRefusal, RefusalValue } from './refuseCounterProposalOptions';

const t = translate('components.counter_proposals');

const BUTTON_MIN_WIDTH = 100;

const styles = StyleSheet.create({
  card: { padding: 15, gap: 15 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  sameHeight: { flexGrow: 1 },
});

/** What came of the customer's answer to a proposal. Empty while the answer is being sent. */
export type Answer = {
  refusedOptionValue?: RefusalValue;
  error?: Error;
  /** The customer wanted to accept, but the proposal has expired. */
  isTooLate?: boolean;
};

export type CounterProposalProps = ModificationCallbacks & {
  booking: Booking;
  counterProposal: CounterProposalRecord;
  onAnswer: (answer: Answer) => void;
};

/** The other times that a pro proposes, with buttons to accept or refuse them. */
export function CounterProposal({
  counterProposal,
  booking,
  onAnswer,
  ...modificationCallbacks
}: CounterProposalProps) {
  const navigation = useMainStackNavigation();
  const button = useColumnStyle(BUTTON_MIN_WIDTH);
  const acceptDialog = useModalObject();
  const refuseDialog = useModalObject();
  const { acceptCounterProposal, isAcceptingCounterProposal } = useAcceptCounterProposalMutation();
  const { refuseCounterProposal, isRefusingCounterProposal } = useRefuseCounterProposalMutation();
  const { appointments } = counterProposal;
  const [onlyAppointment] = appointments.length === 1 ? appointments : [];
  const ids = { potentialPublicId: booking.public_id, counterProposalPublicId: counterProposal.public_id };

  const accept = (appointment: string) => {
    onAnswer({});
    acceptCounterProposal(
      { ...ids, appointment },
      {
        onSuccess: (order) =>
          navigation.replace('BookingShow', {
            screen: 'BookingInfos',
            // The screen of the request also finds its order.
            ...toBookingParams(order ?? booking),
            hasCounterProposalBeenAccepted: true,
          }),
        onError: (error) => onAnswer({ error, isTooLate: isRejection(error) }),
      },
    );
  };

  const refuse = ({ value, proposal }: CounterProposalRefusal) => {
    onAnswer({});
    refuseCounterProposal(
      { ...ids, proposal },
      { onSuccess: () => onAnswer({ refusedOptionValue: value }), onError: (error) => onAnswer({ error }) },
    );
  };

  return (
    <Card style={styles.card}>
      <ProHeader pro={counterProposal.pro} />
      <ProposedTimes {...counterProposal} />
      <View style={styles.buttons}>
        <View style={button}>
          <Button
            variant="secondary"
            hasFullWidth
            style={styles.sameHeight}
            isDisabled={isAcceptingCounterProposal}
            isLoading={isRefusingCounterProposal}
            onPress={() => refuseDialog.open()}
          >
            {t('base.refuse')}
          </Button>
        </View>
        <View style={button}>
          <Button
            hasFullWidth
            style={styles.sameHeight}
            isDisabled={isRefusingCounterProposal}
            isLoading={isAcceptingCounterProposal}
            onPress={() => (onlyAppointment ? accept(onlyAppointment) : acceptDialog.open())}
          >
            {t('.accept', { count: appointments.length })}
          </Button>
        </View>
      </View>
      <AcceptCounterProposalModal
        isVisible={acceptDialog.isOpen}
        onClose={acceptDialog.close}
        counterProposal={counterProposal}
        booking={booking}
        onAccept={accept}
      />
      <RefuseCounterProposalModal
        isVisible={refuseDialog.isOpen}
        onClose={refuseDialog.close}
        booking={booking}
        counterProposal={counterProposal}
        onRefuse={refuse}
        {...modificationCallbacks}
      />
    </Card>
  );
}
