import { fillLists } from '@tolvik/common/fillLists';
import type { ProAccount, ShareablePro } from '@tolvik/common/pros/types';
import { get } from '@/core/http/client';
import { getList, getRecord, readList } from './responses';

export type PreviousProsQuery = {
  universe: string;
  zipCode: string;
  prestations?: string[];
  weeklyRecurrence?: number;
  duration?: number;
};

export const proAccounts = {
  checkAvailability: (universe: string, zip_code?: string, lat?: number, lng?: number) =>
    getRecord<{ available: boolean }>('/customer/pro_accounts/check_availability', {
      query: { universe, zip_code, lat, lng },
    }),
  getPrevious: ({ universe, zipCode, prestations, weeklyRecurrence, duration }: PreviousProsQuery) =>
    getList<ProAccount>('/customer/pro_accounts/previous', {
      query: { universe, zip_code: zipCode, prestations, weekly_recurrence: weeklyRecurrence, duration },
    }),
  /** The pros whom the customer can recommend to friends. */
  getShareable: async () => {
    const pros = await get<ShareablePro[] | null>('/customer/pro_accounts/shareable');
    return readList(pros).map((pro) => fillLists(pro, 'universes'));
  },
};
