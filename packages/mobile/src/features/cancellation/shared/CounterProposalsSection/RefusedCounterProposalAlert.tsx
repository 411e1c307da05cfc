import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { getProTextParams, type RefusalValue } from './refuseCounterProposalOptions';

const SCOPE = 'screens.booking_infos.counter_proposals.refuse_success';
const t = translate(SCOPE);

// Leaves a gap below the alert about other pros.
const styles = StyleSheet.create({ alert: { marginTop: 10 } });

export const getSuccessAlertText = (booking: Booking, refusedOptionValue: RefusalValue) => {
  // Texts about the search for a pro are outdated after its end.
  const isOver = refusedOptionValue !== 'cancel' && !mayHaveCounterProposals(booking);
  if (refusedOptionValue === 'add_disponibility' || isOver) return undefined;
  const { gender, ...pros } = getProTextParams(booking);
  if (refusedOptionValue === 'no_more_propositions')
    return translateUnchecked(`${SCOPE}.no_more_proposition`, gender, pros);
  return t(`.${refusedOptionValue}`, { ...pros, universe: t(`universes.${booking.universe}.title`) });
};

type RefusedCounterProposalAlertProps = { booking: Booking; refusedOptionValue?: RefusalValue };

/** Says how the search continues after the customer has refused a proposal. */
export const RefusedCounterProposalAlert = ({
  booking,
  refusedOptionValue,
}: RefusedCounterProposalAlertProps) => {
  const text = refusedOptionValue && getSuccessAlertText(booking, refusedOptionValue);
  // The refused proposal disappears, and the content below moves up: the alert could be out of sight.
  return text ? <Alert type="success" content={text} shouldScroll style={styles.alert} /> : null;
};
