export const YOUNGEST_CHILD_AGE = {
  LESS_THAN_3: 'less_than_3',
  BETWEEN_3_AND_6: 'between_3_and_6',
  /** The state helps no more. */
  MORE_THAN_6: 'more_than_6',
} as const;
