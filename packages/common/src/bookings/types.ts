import type { PostalAddress } from '../address';
import type { UniverseReference } from '../catalogue/references';
import type { CleaningPrestation, PrestationOption } from '../catalogue/types';
import type { BasketActivity, ChildcareSchedule, ChildrenCount, YoungestChildAge } from '../childcare/types';
import type { Country } from '../country';
import type { DateTime } from '../dates/localDateTime';
import type { Promotion } from '../pricing/types';
import type { BookingProChoice, ProAccount, ProGender } from '../pros/types';
import type { Salutation } from '../texts/translate';

export type BookingType = 'order' | 'potential';

export type BookingStage =
  | 'Received'
  | 'Proposed'
  | 'Accepted'
  | 'Done'
  | 'Cancelled'
  | 'Pro Cancellation'
  | 'Not Honored'
  | 'No Pros';

/** The prestation references booked for one person. */
export type PrestationGroup = string[];

export type CleaningPrestationWithOptions = {
  prestation?: CleaningPrestation | null;
  options?: PrestationOption[] | null;
};

export type BookingPromotion = Pick<Promotion, 'code' | 'amount' | 'relative' | 'calculation_type'>;

export type ProReview = {
  id: number | string;
  pro_rate: number;
  pro_comment?: string | null;
  created_at: string;
  order: { user: { first_name: string }; prestations_humanized: string };
};

/** The pro of an order, with reviews. */
export type BookedPro = Pick<ProAccount, 'public_id' | 'first_name' | 'gender' | 'profile_picture'> & {
  profile_url?: string | null;
  average_rating?: number | null;
  orders_delivered_count?: number;
  reviews_count?: number;
  reviews?: ProReview[];
  universe_title?: string;
};

/** One session of a recurring order. */
export type RecurrenceOrder = {
  public_id: string;
  appointment: string;
  duration?: number;
  total_price?: number;
  total_price_after_itc?: number;
};

type ChildcareFields = {
  /** The order is the meeting before recurring childcare, not a paid session. */
  free_meeting?: boolean;
  children_count?: ChildrenCount | null;
  youngest_child_age?: YoungestChildAge | null;
  activities?: BasketActivity[];
  schedules?: ChildcareSchedule[];
  include_holidays?: boolean;
  caf_allowance?: number | null;
  monthly_user_price?: number | null;
  with_driving_license?: boolean;
  with_car?: boolean;
  with_cleaning?: boolean;
  with_homework?: boolean;
};

/** Dates are strings as the server sends them, except `ends_at`. Money is in cents, durations in minutes. */
type BookingFields = PostalAddress &
  ChildcareFields & {
    public_id: string;
    stage: BookingStage;
    universe: UniverseReference;
    country_code?: Country;
    appointment?: string | null;
    other_disponibilities?: string[] | null;
    duration?: number | null;
    /** Sessions per week: 0.5 is every two weeks, 0.25 every four weeks, 0 or null a single session. */
    weekly_recurrence?: number | null;
    ends_at?: DateTime | null;
    prestations: PrestationGroup[];
    /** Cleaning only. */
    prestations_with_options?: CleaningPrestationWithOptions[] | null;
    salutation?: Salutation | null;
    first_name?: string;
    last_name?: string;
    phone?: string | null;
    email?: string;
    booking_for_self?: boolean;
    free_parking?: boolean | null;
    zone: number;
    comments?: string | null;
    pro_gender?: ProGender | null;
    pro_choices?: BookingProChoice[] | null;
    has_membership?: boolean;
    total_price?: number;
    total_price_after_itc?: number | null;
    tip_amount?: number | null;
    promotion?: BookingPromotion | null;
    gift_code?: string | null;
    gift_value?: number | null;
    instant_tax_credit_interested?: boolean | null;
    user?: { tolvik_care_pairing_initialized?: boolean; tolvik_care_pairing_done?: boolean };
  };

/** A booking request that no pro has accepted yet. */
export type PotentialRecord = BookingFields & {
  type: 'potential';
  created_at: string;
  change_possible?: boolean;
  /** When the search for a pro ends. */
  no_pro_time?: string | null;
  switched_to_preferred_pro_choice?: boolean;
  /** This field and those below are only in the response to a creation. */
  zoho_name?: string;
  tracked_object_id?: string | number | null;
  user_first_potential?: boolean;
  pro_price_base?: number;
  creation_type?: string;
  predicted_ltv?: number;
};

/** A session that a pro has accepted. */
export type OrderRecord = BookingFields & {
  type: 'order';
  potential_public_id?: string | null;
  potential?: {
    created_at: string;
    has_delivered_orders?: boolean;
    has_not_debited_orders?: boolean;
  } | null;
  pro?: BookedPro | null;
  change_request_possible?: boolean;
  pending_change_request?: boolean | null;
  recurrence_orders?: RecurrenceOrder[] | null;
  recurrence_next_appointment?: string | null;
  pro_late?: boolean;
  can_change_pro?: boolean;
  can_be_tipped?: boolean;
  sat_survey_url?: string | null;
  cancellation_fees?: number | null;
  invoices?: unknown;
};

export type Booking = OrderRecord | PotentialRecord;

/** A booking as the server sends it, with all dates as strings. */
export type Serialized<Kind extends Booking> = Kind extends Booking
  ? Omit<Kind, 'ends_at'> & { ends_at?: string | null }
  : never;

/** Whether an order can be cancelled, and at what price. */
export type CancellationInfo = {
  public_id: string;
  cancellable: boolean;
  appointment: string;
  /** Each amount is in cents and applies until its `until` date. */
  fees: { until: string; amount: number }[];
};

/** The dates of a pause of a recurring cleaning, as "YYYY-MM-DD". */
export type Pause = { start_date: string; end_date: string };

/** Other times that a pro offers for a request. */
export type CounterProposal = {
  public_id: string;
  appointments: string[];
  comment?: string | null;
  pro: Omit<BookedPro, 'public_id' | 'reviews' | 'universe_title'>;
};

export type TimeSlots = {
  /** Start times that can't be booked. */
  closed_time_slots: string[];
  min_appointment?: string | null;
  min_appointment_delay?: number | null;
};

/** The chosen times: the preferred one, then other possible ones in the order in which they were tapped. */
export type AppointmentSelection = { primary: DateTime | null; secondary: DateTime[] };
