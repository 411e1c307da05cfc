type Criterion = {
  name:
    | 'with_proximity'
    | 'with_reference'
    | 'with_driving_license'
    | 'with_car'
    | 'with_cleaning'
    | 'with_homework';
  /** Always asked of the pro. The others are asked when the booking's field of the same name says so. */
  auto?: boolean;
};

/** What a family may require of the pro. */
export const CRITERIA: Criterion[] = [
  { name: 'with_proximity', auto: true },
  { name: 'with_reference', auto: true },
  { name: 'with_driving_license' },
  { name: 'with_car' },
  { name: 'with_cleaning' },
  { name: 'with_homework' },
];
