import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { getProTextParams } from './getProTextParams';
import type { RefusalValue } from './refuseCounterProposalOptions';

const t = translate('screens.booking_infos.counter_proposals.refuse_success');

// News of the search for other pros may stand above.
const styles = StyleSheet.create({ alert: { marginTop: 10 } });

export const getSuccessAlertText = (booking: Booking, refusal: RefusalValue) => {
  // What we promised about the search holds until its end.
  const isOver = refusal !== 'cancel' && !mayHaveCounterProposals(booking);
  if (refusal === 'add_disponibility' || isOver) return undefined;
  const { gender, ...pros } = getProTextParams(booking);
  if (refusal === 'no_more_propositions') return t(`.no_more_proposition.${gender}`, pros);
  return t(`.${refusal}`, { ...pros, universe: t(`universes.${booking.universe}.title`) });
};

type RefusedCounterProposalAlertProps = { booking: Booking; refusedOptionValue?: RefusalValue };

/** How the request goes on after a refusal. */
export const RefusedCounterProposalAlert = ({
  booking,
  refusedOptionValue,
}: RefusedCounterProposalAlertProps) => {
  const text = refusedOptionValue && getSuccessAlertText(booking, refusedOptionValue);
  // The proposal goes, and what stood below it takes its place.
  useScrollToTopWhen(text);
  return text ? <Alert type="success" content={text} style={styles.alert} /> : null;
};
