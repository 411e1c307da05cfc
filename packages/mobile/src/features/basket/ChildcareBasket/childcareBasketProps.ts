import type { BasketActivity, ChildcareSchedule, YoungestChildAge } from '@tolvik/common/childcare/types';
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import type { BasketViewProps } from '../basketViewProps';

export type ChildcareBasketProps = BasketViewProps & {
  prices: ChildcarePrices;
  /** The reference of the care that was chosen. */
  prestation?: string;
  schedules: ChildcareSchedule[];
  /** Of an occasional appointment, in minutes. */
  duration?: number | null;
  /** Four stands for four or more. */
  childrenCount?: number;
  youngestChildAge?: YoungestChildAge;
  activities: BasketActivity[];
};
