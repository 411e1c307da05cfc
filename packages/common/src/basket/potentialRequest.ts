import type { PostalAddress } from '../address';
import type { UniverseReference } from '../catalogue/references';
import type {
  BasketActivity,
  ChildcareSchedule,
  ChildrenCount,
  MaritalStatus,
  YoungestChildAge,
} from '../childcare/types';
import type { Country } from '../country';
import type { ProChoiceSource, ProChoiceValue, ProGender } from '../pros/types';
import type { BasketCustomer, PotentialWarning } from './basketState';

type ChildcareRequest = {
  children_count?: ChildrenCount;
  youngest_child_age?: YoungestChildAge;
  activities?: BasketActivity[];
  marital_status?: MaritalStatus;
  income_level?: string;
  schedules?: ChildcareSchedule[];
  include_holidays?: boolean;
  availabilities?: string;
};

/** The fields that come from the basket. Dates are "YYYY-MM-DD HH:mm:ss", money is in cents, durations in minutes. */
export type BasketPotential = Partial<BasketCustomer> &
  PostalAddress &
  ChildcareRequest & {
    universe: UniverseReference;
    zone: number | null;
    comments: string;
    weekly_recurrence: number | null;
    /** "0.woman_cut,0.woman_shampoo,1.man_cut": each prestation has the index of its person in front. */
    prestation_groups: string;
    pro_gender: ProGender | null;
    /** An empty string without an appointment. */
    appointment: string;
    /** Dates joined with ",". */
    other_disponibilities: string;
    appointment_near: boolean | null;
    stripe_payment_method_id?: string;
    stripe_payment_intent_id?: string;
    preauthorization_skipped?: boolean;
    remember_credit_card: true;
    /** A JSON array of dates. */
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

/** The request body to validate, create or modify a booking: the basket and the customer's other answers. */
export type PotentialRequest = BasketPotential & {
  booking_for_self?: boolean;
  free_parking?: boolean;
  membership_requested?: boolean;
  pro_choices_attributes?: { pro_account_id: number; choice: ProChoiceValue; source: ProChoiceSource }[];
  selected_pros?: { public_id: string; source: ProChoiceSource }[];
  instant_tax_credit_interested?: boolean;
  update_recurrence?: boolean;
};

/** The server's response to a validation, before the payment. */
export type ValidationResponse = {
  skip_preauthorization: boolean | null;
  warnings?: PotentialWarning[] | null;
};
