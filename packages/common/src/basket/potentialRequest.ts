import type { PostalAddress } from '../address';
import type { UniverseReference } from '../catalogue/references';
import type { BasketActivity, ChildcareSchedule, MaritalStatus, YoungestChildAge } from '../childcare/types';
import type { Country } from '../country';
import type { ProChoiceSource, ProChoiceValue, ProGender } from '../pros/types';
import type { BasketCustomer, PotentialWarning } from './basketState';

type ChildcareRequest = {
  children_count?: number;
  youngest_child_age?: YoungestChildAge;
  activities?: BasketActivity[];
  marital_status?: MaritalStatus;
  income_level?: string;
  schedules?: ChildcareSchedule[];
  include_holidays?: boolean;
  availabilities?: string;
};

/** What a basket says by itself. Dates are "YYYY-MM-DD HH:mm:ss", money is in cents, durations in minutes. */
export type BasketPotential = Partial<BasketCustomer> &
  PostalAddress &
  ChildcareRequest & {
    universe: UniverseReference;
    zone: number | null;
    comments: string;
    weekly_recurrence: number | null;
    /** "0.woman_cut,0.woman_shampoo,1.man_cut": each prestation after the number of the person. */
    prestation_groups: string;
    pro_gender: ProGender | null;
    /** Empty when none was chosen, like the list that follows. */
    appointment: string;
    /** Joined with ",". */
    other_disponibilities: string;
    appointment_near: boolean | null;
    stripe_payment_method_id?: string;
    stripe_payment_intent_id?: string;
    preauthorization_skipped?: boolean;
    remember_credit_card: true;
    /** A list, written as JSON. */
    closed_time_slots: string;
    total_price: number;
    promo_code: string;
    promo_value?: number;
    gift_code: string;
    min_appointment_delay: number | null;
    zip_code_submitted_at?: string;
    country_code: Country;
    duration?: number | null;
  };

/** A request to the marketplace: the basket, with what the funnel knows besides. */
export type PotentialRequest = BasketPotential & {
  booking_for_self?: boolean;
  free_parking?: boolean;
  membership_requested?: boolean;
  pro_choices_attributes?: { pro_account_id: number; choice: ProChoiceValue; source: ProChoiceSource }[];
  selected_pros?: { public_id: string; source: ProChoiceSource }[];
  instant_tax_credit_interested?: boolean;
  update_recurrence?: boolean;
};

/** What the marketplace says of a request before it is paid. */
export type ValidationAnswer = {
  skip_preauthorization: boolean | null;
  stripe_client_secret: string | null;
  warnings?: PotentialWarning[] | null;
};
