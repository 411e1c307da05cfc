import type {
  BookingStage,
  CounterProposal,
  Pause,
  PotentialRecord,
  Serialized,
} from '@tolvik/common/bookings/types';
import type { Country } from '@tolvik/common/country';
import type { ProChoiceValue } from '@tolvik/common/pros/types';

/** What the customer asked for. A session keeps its own copy, since one of many can be changed alone. */
export type BookingDetails = Omit<
  Serialized<PotentialRecord>,
  | 'type'
  | 'public_id'
  | 'stage'
  | 'created_at'
  | 'ends_at'
  | 'prestations_with_options'
  | 'pro_choices'
  | 'user'
  | 'tip_amount'
  | 'change_possible'
  | 'no_pro_time'
  | 'switched_to_preferred_pro_choice'
> & { country_code: Country; total_price: number };

export type ProChoice = { pro: string; choice: ProChoiceValue };

/** Other times that a pro offers. */
export type Offer = Omit<CounterProposal, 'pro'> & { pro: string };

/** A request. Once a pro has accepted it, its sessions are orders. */
export type Potential = {
  public_id: string;
  /** The customer's public id. */
  customer: string;
  stage: BookingStage;
  created_at: string;
  /** When the search for a pro ends. */
  no_pro_time: string;
  details: BookingDetails;
  proChoices: ProChoice[];
  /** The customer lets other pros answer as well. */
  switchedToOtherPros: boolean;
  /** Pros may offer times that the customer did not choose. */
  wantsOtherTimes: boolean;
  counterProposals: Offer[];
  pauses: Pause[];
};

export type Order = {
  public_id: string;
  customer: string;
  potential: string;
  stage: BookingStage;
  pro: string;
  details: BookingDetails;
  pro_late: boolean;
  tip_amount: number;
  cancellation_fees: number;
  /** Asked for by the customer, not yet answered by the pro. */
  change: { details: BookingDetails; isForAll: boolean } | null;
  /** The customer has answered the survey. */
  isReviewed: boolean;
};
