import type {
  BasketActivity,
  ChildcareSchedule,
  ChildrenCount,
  YoungestChildAge,
} from '@tolvik/common/childcare/types';
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import type { BasketViewProps } from '../basketViewProps';

export type ChildcareBasketProps = BasketViewProps & {
  prices: ChildcarePrices;
  /** The reference of the chosen prestation. */
  prestation?: string;
  schedules: ChildcareSchedule[];
  /** Length of an occasional appointment, in minutes. */
  duration?: number | null;
  /** 4 means four or more. */
  childrenCount?: ChildrenCount;
  youngestChildAge?: YoungestChildAge;
  activities: BasketActivity[];
};
