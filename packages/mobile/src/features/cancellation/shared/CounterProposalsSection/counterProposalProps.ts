import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { ModificationCallbacks } from '../modificationCallbacks';
import type { RefusalValue } from './refusal/refuseCounterProposalOptions';

/** What each proposal of a pro needs to be answered. */
export type CounterProposalProps = ModificationCallbacks & {
  booking: Booking;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  /** Nothing as soon as another refusal begins. */
  setRefusedOptionValue: (value?: RefusalValue) => void;
  /** The proposal is gone. */
  onObsolete: () => void;
};
