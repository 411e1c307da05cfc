import type { Promotion } from '@tolvik/common/pricing/types';
import { post } from '@/core/http/client';
import { readRecord } from './responses';

export type PromotionCheck = {
  /** As the customer typed it. */
  code: string;
  universe: string;
  /** The price of the basket without the code. */
  total_price: number;
  /** Some codes are only valid for certain cleanings. */
  prestations?: string[];
};

export const promotions = {
  /** The response is also successful for an invalid code: its message contains the reason. */
  check: async (basket: PromotionCheck) =>
    readRecord(await post<Promotion>('/promotions/check', { body: basket })),
};
