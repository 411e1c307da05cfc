import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { ModificationStarters } from '@/features/bookings/shared/modificationStarters';

export type CounterProposalsSectionProps = ModificationStarters & {
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  booking: Booking;
  hasCounterProposalBeenAccepted?: boolean;
};

/** Other times that pros offer for a request. */
export const CounterProposalsSection = (_: CounterProposalsSectionProps) => null;
