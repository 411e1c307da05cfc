export const YOUNGEST_CHILD_AGE = {
  LESS_THAN_3: 'less_than_3',
  BETWEEN_3_AND_6: 'between_3_and_6',
  /** The state helps no more. */
  MORE_THAN_6: 'more_than_6',
} as const;

export const MARITAL_STATUS = { SINGLE: 'single', COUPLE: 'couple' } as const;

/** The last one stands for larger families too. */
export const CHILD_COUNT_VALUES = [1, 2, 3, 4] as const;

/** The shortest care that a nanny comes for, in hours: each week, or once. */
export const RECURRING_SCHEDULE_MIN_DURATION = 1;
export const SPOT_SCHEDULE_MIN_DURATION = 2;
