import type { ProAccount, ShareablePro } from '@tolvik/common/pros/types';
import { get } from '@/data/http/client';
import type { Answer } from './answers';

export type PreviousProsQuery = {
  universe: string;
  zipCode: string;
  prestations?: string[];
  weeklyRecurrence?: number;
  duration?: number;
};

export const proAccounts = {
  checkAvailability: (universe: string, zip_code?: string, lat?: number, lng?: number) =>
    get<Answer<{ available: boolean }>>('/customer/pro_accounts/check_availability', {
      query: { universe, zip_code, lat, lng },
    }),
  getPrevious: ({ universe, zipCode, prestations, weeklyRecurrence, duration }: PreviousProsQuery) =>
    get<Answer<ProAccount[]>>('/customer/pro_accounts/previous', {
      query: { universe, zip_code: zipCode, prestations, weekly_recurrence: weeklyRecurrence, duration },
    }),
  /** Those whom the customer can recommend to friends. */
  getShareable: () => get<ShareablePro[]>('/customer/pro_accounts/shareable'),
};
