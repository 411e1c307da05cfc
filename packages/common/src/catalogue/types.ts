import type { ActivityOffer, AllowanceTable } from '../childcare/types';
import type { UniverseReference } from './references';

/** Whole cents, in the currency of the country. */
export type Cents = number;

/** One price for every zone, or a list of [zone number, cents]. */
export type PriceByZone = Cents | [zone: number, price: Cents][];

export type TimeOfDay = { hour: number; minute: number };

export type BusinessHours = { start: TimeOfDay; end: TimeOfDay };

export type Question = { title: string; content: string };

export type RecurrenceName = 'weekly' | 'biweekly' | 'every_4_weeks' | 'several';

/** A price zone. `area_codes` are whole zip codes, or areas: the first characters of zip codes, such as "75". */
export type Zone = { number: number; area_codes: string[] };

/** A kind of service, such as massage: its catalogue, and the data of its booking rules. */
export type Universe = {
  reference: UniverseReference;
  /** The complete catalogue with prices. Look up references here. */
  categories: UniverseCategory[];
  /** Massage only: the categories to show in the funnel, where several prestations are grouped as `kinds`. */
  new_categories?: UniverseCategory[];
  zones: Zone[];
  /** Days on which appointments have a surcharge. */
  holidays: string[] | null;
  business_hours: BusinessHours;
  minimum_appointment: string;
  minimum_price?: Cents;
  membership_minimum_price?: Cents;
  weekly_recurrences?: Partial<Record<RecurrenceName, number>>;
  questions?: Question[];
  childcare_activities?: ActivityOffer[];
  childcare_caf_allowance?: AllowanceTable;
  childcare_caf_allowance_min_hours_by_month?: number;
};

export type UniverseCategory = {
  reference: string;
  title: string;
  /** The title in the category list of the funnel. */
  funnel_title: string;
  disabled?: boolean;
  subcategories: Subcategory[];
};

export type Subcategory = {
  reference: string;
  title: string;
  image_urls?: { mobile?: string };
  disabled?: boolean;
  prestations: Prestation[];
};

/** A service that can be booked. */
export type Prestation = {
  reference: string;
  title: string;
  subtitle?: string;
  image_url?: string;
  /** In minutes. */
  duration?: number;
  prices: PriceByZone;
  member_prices?: PriceByZone | null;
  /** What the pro earns per hour. Only set for recurring childcare. */
  pro_prices?: PriceByZone;
  complex?: boolean;
  bonus?: boolean;
  popular?: boolean;
  disabled?: boolean;
  /** By zone number, like `spotlight_position`. */
  spotlight?: Record<string, boolean>;
  spotlight_position?: Record<string, number>;
  description?: PrestationDescription;
  kinds?: PrestationKind[] | null;
};

type PrestationDescription = {
  title?: string;
  included?: string;
  questions?: Question[];
  /** HTML. */
  massage_warning?: string;
};

/** A variant of a prestation, usually with another duration. Its price is that of its reference in `categories`. */
export type PrestationKind = {
  reference: string;
  title: string;
  duration: number;
  popular?: boolean;
  bonus?: boolean;
  disabled?: boolean;
};

/** A cleaning service, which is priced by the hour. */
export type CleaningPrestation = {
  reference: string;
  title: string;
  /** HTML. */
  content: string;
  image_url: string;
  is_popular: boolean;
  is_recurrent: boolean;
  pricing: {
    user_price: Cents;
    user_price_after_tax: Cents;
    member_price: Cents;
    member_price_after_tax: Cents;
  };
};

/** A duration that a cleaning can have, in minutes, with a hint such as the size of the home that it suits. */
export type PrestationDuration = { duration: number; hint?: string };

/** An extra for a cleaning, such as ironing. Its hourly price is added to that of the cleaning. */
export type PrestationOption = {
  reference: string;
  title: string;
  icon: string;
  pricing: { user_price: Cents; member_price: Cents };
  info?: { title: string; content: string; image_urls?: { mobile?: string } };
};

/** The prestation references that one person books in one category. */
export type BasketCategory = { reference: string; prestations: string[] };

/** One entry for each person, in the order in which they were added. Several people can book the same category. */
export type BasketContent = BasketCategory[];
