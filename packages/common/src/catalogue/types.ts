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

/** A price zone. Its codes are whole zip codes or the area that begins them. */
export type Zone = { number: number; area_codes: string[] };

/** A service line: the tree of what can be booked, and what its booking rules need. */
export type Universe = {
  reference: UniverseReference;
  /** The priced catalogue: everything is looked up here. */
  categories: UniverseCategory[];
  /** Massages only: the same categories as the funnel shows them, with priced prestations grouped as kinds. */
  new_categories?: UniverseCategory[];
  zones: Zone[];
  /** Days on which an appointment is surcharged. */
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
  /** Its name in the category list of the funnel. */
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

/** What a customer books. */
export type Prestation = {
  reference: string;
  title: string;
  subtitle?: string;
  image_url?: string;
  /** In minutes. */
  duration?: number;
  prices: PriceByZone;
  member_prices?: PriceByZone | null;
  /** What the pro earns in an hour; told for recurring childcare only. */
  pro_prices?: PriceByZone;
  complex?: boolean;
  bonus?: boolean;
  popular?: boolean;
  disabled?: boolean;
  /** By zone number, as is its rank. */
  spotlight?: Record<string, boolean>;
  spotlight_position?: Record<string, number>;
  description?: PrestationDescription;
  kinds?: PrestationKind[] | null;
};

export type PrestationDescription = {
  title?: string;
  included?: string;
  questions?: Question[];
  /** HTML. */
  massage_warning?: string;
};

/** A variant, mostly a duration, of one service. Its reference is that of a priced prestation. */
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

/** A length that a cleaning can have, in minutes, and whom it suits. */
export type PrestationDuration = { duration: number; hint?: string };

/** What can be added to a cleaning; its hourly price comes on top. */
export type PrestationOption = {
  reference: string;
  title: string;
  icon: string;
  pricing: { user_price: Cents; member_price: Cents };
  info?: { title: string; content: string; image_urls?: { mobile?: string } };
};

/** What one person books in one category, as prestation references. */
export type BasketCategory = { reference: string; prestations: string[] };

/** In the order in which the customer added them. The same category may come back, once for each person. */
export type BasketContent = BasketCategory[];
