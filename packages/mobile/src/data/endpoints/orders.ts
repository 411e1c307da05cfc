import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import type { OrderRecord, Serialized } from '@tolvik/common/bookings/types';
import { fillLists } from '@tolvik/common/fillLists';
import type { OrderProAccount } from '@tolvik/common/pros/types';
import { buildConfig } from '@/core/config/buildConfig';
import { post, request } from '@/core/http/client';
import { bookingPath } from './bookingPath';
import { type DataResponse, getRecord, readRecord, requireData } from './responses';

/** The customer can't leave the dialog about a late pro until this request has ended. */
const LATE_PRO_TIMEOUT_MS = 10_000;

const path = (id: string) => bookingPath('order', id);

/** An order is a booking that a pro has accepted. */
export const orders = {
  get: (id: string) => getRecord<Serialized<OrderRecord>>(path(id)),
  getProAccount: async (id: string) => {
    const { data } = await getRecord<OrderProAccount>(`${path(id)}/pro_account`);
    return { data: fillLists(data, 'languages') };
  },
  createChangeRequest: async (id: string, potential: PotentialRequest) => {
    const { data } = await requireData(
      post<DataResponse<{ order: Serialized<OrderRecord> }>>(`${path(id)}/change_requests`, {
        body: { potential },
      }),
    );
    return { data: { order: readRecord(data.order) } };
  },
  tip: (id: string, amount: number) =>
    requireData(post<DataResponse<Serialized<OrderRecord>>>(`${path(id)}/tip`, { query: { amount } })),
  alertProLate: (id: string) =>
    request('PUT', `${path(id)}/alert_pro_late`, { timeout: LATE_PRO_TIMEOUT_MS }),
  /** The URL of a single document with all invoices. */
  getInvoicesUrl: (id: string) =>
    `${buildConfig.TOLVIK_BASE_URL}${buildConfig.API_BASE_PATH}${path(id)}/download_invoices`,
};
