type Criterion =
  /** Always asked of the pro. */
  | { name: 'with_proximity' | 'with_reference'; auto: true }
  /** Asked when the booking's field of the same name says so. */
  | { name: 'with_driving_license' | 'with_car' | 'with_cleaning' | 'with_homework'; auto?: never };

export type CriterionName = Criterion['name'];

/** What a family may require of the pro. */
export const CRITERIA: Criterion[] = [
  { name: 'with_proximity', auto: true },
  { name: 'with_reference', auto: true },
  { name: 'with_driving_license' },
  { name: 'with_car' },
  { name: 'with_cleaning' },
  { name: 'with_homework' },
];
