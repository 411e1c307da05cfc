import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import { useState } from 'react';
import { View } from 'react-native';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { useModalObject } from '@/ui/modals/useModalObject';
import type { ModificationCallbacks } from '../modificationCallbacks';
import { AcceptedCounterProposalAlert } from './acceptance/AcceptedCounterProposalAlert';
import { CounterProposalObsoleteModal } from './acceptance/CounterProposalObsoleteModal';
import { CounterProposals } from './CounterProposals';
import { RefusedCounterProposalAlert } from './refusal/RefusedCounterProposalAlert';
import type { RefusalValue } from './refusal/refuseCounterProposalOptions';

type CounterProposalsSectionProps = ModificationCallbacks & {
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  booking: Booking;
  hasCounterProposalBeenAccepted?: boolean;
};

/** The counter-proposals of pros, and alerts after the customer has accepted or refused one. */
export function CounterProposalsSection({
  hasCounterProposalBeenAccepted,
  ...props
}: CounterProposalsSectionProps) {
  const { booking } = props;
  const [refusedOptionValue, setRefusedOptionValue] = useState<RefusalValue>();
  // The state of the dialog is here because the expired proposal itself unmounts.
  const obsolete = useModalObject<Error>();
  // The dialog explains the rejection.
  useSeenError(obsolete.value);
  return (
    <View>
      <AcceptedCounterProposalAlert
        booking={booking}
        hasCounterProposalBeenAccepted={hasCounterProposalBeenAccepted}
      />
      <RefusedCounterProposalAlert booking={booking} refusedOptionValue={refusedOptionValue} />
      <CounterProposals {...props} setRefusedOptionValue={setRefusedOptionValue} onObsolete={obsolete.open} />
      <CounterProposalObsoleteModal
        booking={booking}
        isOpen={obsolete.isOpen}
        onPrimaryPress={obsolete.close}
      />
    </View>
  );
}
