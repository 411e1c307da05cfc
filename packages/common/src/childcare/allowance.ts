import type { Cents, Universe } from '../catalogue/types';
import { isChildcare } from '../catalogue/universes';
import { localDateTime } from '../dates/localDateTime';
import { YOUNGEST_CHILD_AGE } from './references';
import { getDurationPerWeekFromSchedules } from './schedules';
import type { ChildcareSchedule, YoungestChildAge } from './types';

const MAXIMUM_SHARE = 0.85;

/** The allowance is limited to a share of the monthly total. */
export const computeAllowanceAmount = (allowance: Cents | null | undefined, monthlyTotal: Cents) =>
  allowance ? Math.min(allowance, monthlyTotal * MAXIMUM_SHARE) : 0;

/** The minimum hours are per month and the schedules per week: this rule counts four weeks per month. */
export const eligibleForAllowance = (
  universe: Universe | null | undefined,
  schedules: ChildcareSchedule[] | undefined,
  youngestChildAge: YoungestChildAge | null | undefined,
) => {
  if (!isChildcare(universe)) return false;
  const minimumHoursByMonth = universe?.childcare_caf_allowance_min_hours_by_month ?? 0;
  const hasEnoughHours = getDurationPerWeekFromSchedules(schedules) >= (minimumHoursByMonth / 4) * 60;
  return hasEnoughHours && youngestChildAge !== YOUNGEST_CHILD_AGE.MORE_THAN_6;
};

/** The key of the text that explains why the family gets no allowance. */
export const getAllowanceMessage = (youngestChildAge: YoungestChildAge | null | undefined) =>
  youngestChildAge === YOUNGEST_CHILD_AGE.MORE_THAN_6
    ? '.no_allowance_message.children_older_than_six'
    : '.no_allowance_message.childcare_caf_allowance_min_hours_by_month';

/** The year whose income determines the allowance: last year, except in 2021, when it was still 2019. */
export const allowanceReferenceYear = (date = localDateTime()) =>
  date.year() === 2021 ? 2019 : date.year() - 1;
