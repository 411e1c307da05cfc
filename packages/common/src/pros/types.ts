import type { UniverseReference } from '../catalogue/references';
import type { TimeOfDay } from '../catalogue/types';
import type { PREVIOUS_PRO_CHOICES, PRO_CHOICE_SOURCES, PRO_GENDER_CHOICES } from './references';

export type ProGender = (typeof PRO_GENDER_CHOICES)[keyof typeof PRO_GENDER_CHOICES];
export type ProChoiceValue = (typeof PREVIOUS_PRO_CHOICES)[keyof typeof PREVIOUS_PRO_CHOICES];
export type ProChoiceSource = (typeof PRO_CHOICE_SOURCES)[keyof typeof PRO_CHOICE_SOURCES];

/** A pro as the customer sees it. */
export type ProAccount = {
  id: number;
  public_id: string;
  first_name: string;
  gender: 'man' | 'woman';
  profile_picture?: string | null;
  /** The pro takes nothing before this day. */
  next_available_day?: string | null;
  status?: string;
  /** The customer came to us through this pro's profile. */
  is_referee?: boolean;
  opening_hours?: OpeningHours[] | null;
  unavailabilities?: Unavailability[] | null;
  /** Close to the customer at any time. */
  near_user?: boolean;
  absences?: Absence[] | null;
};

/** A pro who came to the customer, and whom the customer can recommend. */
export type ShareablePro = Pick<ProAccount, 'first_name' | 'gender' | 'profile_picture'> & {
  reference: string;
  average_rating: number | null;
  user_orders_count: number;
  profile_url: string;
  universes: UniverseReference[];
};

/** The pro of a regular childcare, as parents want to know them. */
export type OrderProAccount = Pick<ProAccount, 'first_name' | 'gender' | 'profile_picture'> & {
  universe_title: string;
  distance_km: number;
  age?: number | null;
  /** HTML. */
  intro?: string | null;
  /** Each under a key of its own. */
  languages: Record<string, string>[];
};

/** `weekday` goes from 0 for Sunday to 6. */
export type OpeningHours = { weekday: number; start: TimeOfDay; end: TimeOfDay };

/** A busy period, and the wider window around it in which the pro is close to the customer. */
export type Unavailability = { begin: string; end: string; near?: { begin: string; end: string } | null };

/** Whole days off, both bounds included. */
export type Absence = { off_from: string; off_until: string };

/** What the customer wishes about one pro who has come before. */
export type ProChoice = {
  id: number;
  pro: ProAccount;
  value?: ProChoiceValue;
  source: ProChoiceSource;
};

/** The same wish, as a booking carries it. */
export type BookingProChoice = { pro: ProAccount; choice: ProChoiceValue };
