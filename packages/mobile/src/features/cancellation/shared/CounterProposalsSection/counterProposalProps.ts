import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { ModificationCallbacks } from '../modificationCallbacks';
import type { RefusalValue } from './refusal/refuseCounterProposalOptions';

/** The props that all counter-proposals of a request share. */
export type CounterProposalProps = ModificationCallbacks & {
  booking: Booking;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  /** Called after a successful refusal. Also called without a value when another refusal starts. */
  setRefusedOptionValue: (value?: RefusalValue) => void;
  /** Called if the proposal has expired. */
  onObsolete: (rejection?: Error) => void;
};
