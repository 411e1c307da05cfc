import { mayHaveCounterProposals } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import { useState } from 'react';
import { View } from 'react-native';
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

/** Other times that pros offer for a request, and what became of them. */
export function CounterProposalsSection({
  hasCounterProposalBeenAccepted,
  ...props
}: CounterProposalsSectionProps) {
  const { booking } = props;
  const [refusedOptionValue, setRefusedOptionValue] = useState<RefusalValue>();
  // The proposal itself leaves the list, and would take the notice along.
  const obsolete = useModalObject();
  return (
    <View>
      <AcceptedCounterProposalAlert
        booking={booking}
        hasCounterProposalBeenAccepted={hasCounterProposalBeenAccepted}
      />
      <RefusedCounterProposalAlert booking={booking} refusedOptionValue={refusedOptionValue} />
      <CounterProposals
        {...props}
        setRefusedOptionValue={setRefusedOptionValue}
        onObsolete={() => obsolete.open()}
      />
      <CounterProposalObsoleteModal
        booking={booking}
        isOpen={obsolete.isOpen && mayHaveCounterProposals(booking)}
        onPrimaryPress={obsolete.close}
      />
    </View>
  );
}
