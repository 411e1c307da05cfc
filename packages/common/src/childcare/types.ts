import type { WeekDay } from '../dates/weekDays';
import type { MARITAL_STATUS, YOUNGEST_CHILD_AGE } from './references';

export type YoungestChildAge = (typeof YOUNGEST_CHILD_AGE)[keyof typeof YOUNGEST_CHILD_AGE];

export type MaritalStatus = (typeof MARITAL_STATUS)[keyof typeof MARITAL_STATUS];

/** Hours of care that come back each week, as "HH:mm". */
export type ChildcareSchedule = {
  weekday: WeekDay;
  starts_at: string;
  ends_at: string;
  /** Tells two schedules of a day apart while they are edited. */
  id?: string;
};

/** An activity that the universe proposes. */
export type ActivityOffer = { kind: string; title: string; image_url?: { triple?: string } };

/** An activity that the customer chose. Only the kind "other" has a comment. */
export type BasketActivity = { kind: string; title: string; comment?: string };

/** What the state's family allowance gives each month, by household and by income, in cents. */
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
