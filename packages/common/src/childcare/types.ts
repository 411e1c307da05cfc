import type { WeekDay } from '../dates/weekDays';
import type { CHILD_COUNT_VALUES, MARITAL_STATUS, YOUNGEST_CHILD_AGE } from './references';

export type YoungestChildAge = (typeof YOUNGEST_CHILD_AGE)[keyof typeof YOUNGEST_CHILD_AGE];

export type ChildrenCount = (typeof CHILD_COUNT_VALUES)[number];

export type MaritalStatus = (typeof MARITAL_STATUS)[keyof typeof MARITAL_STATUS];

/** A weekly time slot. Times are "HH:mm". */
export type ChildcareSchedule = {
  weekday: WeekDay;
  starts_at: string;
  ends_at: string;
  /** Identifies the time slot while the customer edits several on the same day. */
  id?: string;
};

/** An activity that the customer can choose. */
export type ActivityOffer = { kind: string; title: string; image_url?: { triple?: string } };

/** An activity that the customer chose. Only the kind "other" has a comment. */
export type BasketActivity = { kind: string; title: string; comment?: string };

/** The monthly family allowance in cents, by household and income. */
export type AllowanceTable = Partial<
  Record<
    MaritalStatus,
    { total_children: Record<string, { annual_income_level: Record<string, IncomeLevel> }> }
  >
>;

export type IncomeLevel = {
  min_annual_income?: number | null;
  max_annual_income?: number | null;
  monthly_allowance: { youngest_child_age: YoungestChildAge; amount: number }[];
};

/** One income bracket of a household, with its allowance for the age of the youngest child. */
export type AllowanceLevel = {
  type: string;
  minimumIncome?: number | null;
  maximumIncome?: number | null;
  amount: number | null;
};
