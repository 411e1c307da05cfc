import type { Promotion } from '@tolvik/common/pricing/types';
import { post } from '@/data/http/client';
import { readRecord } from './responses';

export type PromotionCheck = {
  /** As typed. */
  code: string;
  universe: string;
  /** What the basket costs without the code. */
  total_price: number;
  /** The reference of the cleaning, for the codes that are made for one. */
  prestations?: string[];
};

/** Nobody can book while a code is being checked. */
const TIMEOUT_MS = 10_000;

export const promotions = {
  /** A refusal is an answer too: its message says why. */
  check: async (basket: PromotionCheck) =>
    readRecord(await post<Promotion>('/promotions/check', { body: basket, timeout: TIMEOUT_MS })),
};
