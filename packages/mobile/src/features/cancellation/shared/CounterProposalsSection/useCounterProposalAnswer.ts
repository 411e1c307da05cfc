/*
 * Connects the accept and refuse mutations of one proposal to navigation and to the callbacks of
 * the section. Accepting replaces the screen with the new order; refusing reports the chosen
 * option, or that the proposal has expired.
 */
import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import {
  useAcceptCounterProposalMutation,
  useRefuseCounterProposalMutation,
} from '@/data/queries/counterProposals';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { CounterProposalProps } from './counterProposalProps';
import type { CounterProposalRefusal } from './refusal/refuseCounterProposalOptions';

type AnswerOptions = Pick<CounterProposalProps, 'setRefusedOptionValue' | 'onObsolete'> & {
  booking: Booking;
  counterProposal: CounterProposal;
};

/** Accepts one of the proposed times, which opens the order, or refuses the proposal. */
export const useCounterProposalAnswer = ({
  booking,
  counterProposal,
  setRefusedOptionValue,
  onObsolete,
}: AnswerOptions) => {
  const navigation = useMainStackNavigation();
  const ids = { potentialPublicId: booking.public_id, counterProposalPublicId: counterProposal.public_id };

  // `replace` takes the request off the stack, so going back doesn't return to it. The flag tells
  // the order's screen that a proposal was accepted.
  const { acceptCounterProposal, forgetAcceptance, ...acceptance } = useAcceptCounterProposalMutation(
    (order) =>
      navigation.replace('BookingShow', {
        screen: 'BookingInfos',
        ...toBookingParams(order),
        hasCounterProposalBeenAccepted: true,
      }),
    onObsolete,
  );
  const { refuseCounterProposal, ...refusal } = useRefuseCounterProposalMutation((outcome, { option }) => {
    // "no_more_propositions" is sent with a null option, so null is turned back into that value
    // here.
    if (outcome === 'expired') onObsolete();
    else setRefusedOptionValue(option ?? 'no_more_propositions');
  });

  return {
    ...acceptance,
    ...refusal,
    accept: (appointment: string) => acceptCounterProposal({ ...ids, appointment }),
    refuse: ({ proposal }: CounterProposalRefusal) => {
      // Clears the message of an earlier refusal before the new one starts, so it can't be taken
      // for the new result.
      setRefusedOptionValue(undefined);
      // Its error would look unanswered when the refused proposal disappears.
      forgetAcceptance();
      refuseCounterProposal({ ...ids, proposal });
    },
  };
};
