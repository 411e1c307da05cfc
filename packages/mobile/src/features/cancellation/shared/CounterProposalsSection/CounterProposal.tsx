import type { CounterProposal as CounterProposalRecord } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRejection } from '@/core/http/ApiError';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { useModalObject } from '@/ui/modals/useModalObject';
import { AcceptCounterProposalModal } from './acceptance/AcceptCounterProposalModal';
import type { CounterProposalProps } from './counterProposalProps';
import { ProHeader } from './ProHeader';
import { ProposedTimes } from './ProposedTimes';
import { RefuseCounterProposalModal } from './refusal/RefuseCounterProposalModal';
import { useCounterProposalAnswer } from './useCounterProposalAnswer';

const t = translate('components.counter_proposals');

const BUTTON_MIN_WIDTH = 100;

const styles = StyleSheet.create({
  proposal: { gap: 10 },
  card: { padding: 15, gap: 15 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  sameHeight: { flexGrow: 1 },
});

/** The other times that a pro proposes, with buttons to accept or refuse them. */
export function CounterProposal({
  counterProposal,
  booking,
  defaultProProfilePicture,
  setRefusedOptionValue,
  onObsolete,
  ...modificationCallbacks
}: CounterProposalProps & { counterProposal: CounterProposalRecord }) {
  const button = useColumnStyle(BUTTON_MIN_WIDTH);
  const acceptance = useModalObject();
  const refusal = useModalObject();
  const { appointments } = counterProposal;
  const answer = useCounterProposalAnswer({ booking, counterProposal, setRefusedOptionValue, onObsolete });
  const { accept, acceptCounterProposalError, refuseCounterProposalError } = answer;
  const error = acceptCounterProposalError ?? refuseCounterProposalError;

  // An expired proposal unmounts, with its open dialog or its error. After a rejection, the customer already knows.
  const reportExpiry = useEffectEvent(() => {
    if (acceptance.isOpen || refusal.isOpen || (error && !isRejection(error))) onObsolete();
  });
  useEffect(() => () => reportExpiry(), []);

  const [onlyAppointment] = appointments.length === 1 ? appointments : [];

  return (
    <View style={styles.proposal}>
      <Card style={styles.card}>
        <ProHeader pro={counterProposal.pro} defaultProProfilePicture={defaultProProfilePicture} />
        <ProposedTimes booking={booking} {...counterProposal} />
        <View style={styles.buttons}>
          <View style={button}>
            <Button
              variant="secondary"
              hasFullWidth
              style={styles.sameHeight}
              isDisabled={answer.isAcceptingCounterProposal}
              isLoading={answer.isRefusingCounterProposal}
              onPress={() => refusal.open()}
            >
              {t('base.refuse')}
            </Button>
          </View>
          <View style={button}>
            <Button
              hasFullWidth
              style={styles.sameHeight}
              isDisabled={answer.isRefusingCounterProposal}
              isLoading={answer.isAcceptingCounterProposal}
              onPress={() => (onlyAppointment ? accept(onlyAppointment) : acceptance.open())}
            >
              {t('.accept', { count: appointments.length })}
            </Button>
          </View>
        </View>
      </Card>
      {acceptCounterProposalError ? <Alert type="error" content={acceptCounterProposalError} /> : null}
      {refuseCounterProposalError ? <Alert type="error" content={refuseCounterProposalError} /> : null}
      <AcceptCounterProposalModal
        isVisible={acceptance.isOpen}
        onClose={acceptance.close}
        counterProposal={counterProposal}
        booking={booking}
        onAccept={accept}
      />
      <RefuseCounterProposalModal
        isVisible={refusal.isOpen}
        onClose={refusal.close}
        booking={booking}
        counterProposal={counterProposal}
        onRefuse={answer.refuse}
        {...modificationCallbacks}
      />
    </View>
  );
}
