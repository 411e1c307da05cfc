export const YOUNGEST_CHILD_AGE = {
  LESS_THAN_3: 'less_than_3',
  BETWEEN_3_AND_6: 'between_3_and_6',
  /** Too old for the family allowance. */
  MORE_THAN_6: 'more_than_6',
} as const;

export const MARITAL_STATUS = { SINGLE: 'single', COUPLE: 'couple' } as const;

/** 4 means four or more. */
export const CHILD_COUNT_VALUES = [1, 2, 3, 4] as const;

/** The minimum duration of one visit in hours, for recurring and for occasional childcare. */
export const RECURRING_SCHEDULE_MIN_DURATION = 1;
export const SPOT_SCHEDULE_MIN_DURATION = 2;
