import type {
  BookingStage,
  CounterProposal,
  Pause,
  PotentialRecord,
  Serialized,
} from '@tolvik/common/bookings/types';
import type { Country } from '@tolvik/common/country';
import type { ProChoiceValue } from '@tolvik/common/pros/types';

/** What the customer booked. Each session has its own copy, because a single session can be changed. */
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

export type ProChoice = {
  pro: string;
  choice: ProChoiceValue;
  /** The pro did not answer in time, and can't accept any more. */
  isTooLate?: boolean;
};

/** A counter-proposal: other times that a pro offers. */
export type Offer = Omit<CounterProposal, 'pro'> & { pro: string };

/** A booking request. When a pro accepts it, an order is created for each session. */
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
  /** The customer first wanted one pro only, and now accepts others. */
  switchedToOtherPros: boolean;
  /** Pros may propose other times. */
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
  /** The change that the customer asked for and the pro has not answered yet. */
  change: { details: BookingDetails; isForAll: boolean } | null;
  /** The customer has answered the survey. */
  isReviewed: boolean;
};
