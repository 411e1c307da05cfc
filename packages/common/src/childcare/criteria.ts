type Criterion =
  /** Always required. */
  | { name: 'with_proximity' | 'with_reference'; auto: true }
  /** Required if the booking's field of the same name is true. */
  | { name: 'with_driving_license' | 'with_car' | 'with_cleaning' | 'with_homework'; auto?: never };

export type CriterionName = Criterion['name'];

/** What a family can require of the pro. */
export const CRITERIA: Criterion[] = [
  { name: 'with_proximity', auto: true },
  { name: 'with_reference', auto: true },
  { name: 'with_driving_license' },
  { name: 'with_car' },
  { name: 'with_cleaning' },
  { name: 'with_homework' },
];
