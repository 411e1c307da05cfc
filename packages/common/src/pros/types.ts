import type { UniverseReference } from '../catalogue/references';
import type { TimeOfDay } from '../catalogue/types';
import type { PREVIOUS_PRO_CHOICES, PRO_CHOICE_SOURCES, PRO_GENDER_CHOICES } from './references';

export type ProGender = (typeof PRO_GENDER_CHOICES)[keyof typeof PRO_GENDER_CHOICES];
export type ProChoiceValue = (typeof PREVIOUS_PRO_CHOICES)[keyof typeof PREVIOUS_PRO_CHOICES];
export type ProChoiceSource = (typeof PRO_CHOICE_SOURCES)[keyof typeof PRO_CHOICE_SOURCES];

/** A pro, as the server sends it to customers. */
export type ProAccount = {
  id: number;
  public_id: string;
  first_name: string;
  /** If missing, texts use the feminine form. */
  gender?: 'man' | 'woman' | null;
  profile_picture?: string | null;
  /** The pro accepts no bookings before this day. */
  next_available_day?: string | null;
  status?: string;
  /** The customer found the app through this pro's profile. */
  is_referee?: boolean;
  opening_hours?: OpeningHours[] | null;
  unavailabilities?: Unavailability[] | null;
  /** The pro is always close to the customer. */
  near_user?: boolean;
  absences?: Absence[] | null;
};

/** A pro of an earlier booking, whom the customer can recommend. */
export type ShareablePro = Pick<ProAccount, 'first_name' | 'gender' | 'profile_picture'> & {
  reference: string;
  average_rating: number | null;
  user_orders_count: number;
  profile_url: string;
  universes: UniverseReference[];
};

/** The profile that parents see of the pro of their recurring childcare. */
export type OrderProAccount = Pick<ProAccount, 'first_name' | 'gender' | 'profile_picture'> & {
  universe_title: string;
  distance_km: number;
  age?: number | null;
  /** HTML. */
  intro?: string | null;
  /** One object for each language, with the name as its only value. */
  languages: Record<string, string>[];
};

/** `weekday` is 0 for Sunday, 6 for Saturday. */
type OpeningHours = { weekday: number; start: TimeOfDay; end: TimeOfDay };

/** A busy period, and the wider window around it in which the pro is close to the customer. */
export type Unavailability = { begin: string; end: string; near?: { begin: string; end: string } | null };

/** Whole days off, from the first to the last. */
export type Absence = { off_from: string; off_until: string };

/** Whether the customer wants a previous pro again. */
export type ProChoice = {
  id: number;
  pro: ProAccount;
  value?: ProChoiceValue;
  source: ProChoiceSource;
};

/** The same choice in a booking. */
export type BookingProChoice = { pro: ProAccount; choice: ProChoiceValue };
