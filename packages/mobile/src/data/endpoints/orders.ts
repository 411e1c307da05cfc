import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import type { OrderRecord, Serialized } from '@tolvik/common/bookings/types';
import type { OrderProAccount } from '@tolvik/common/pros/types';
import { buildConfig } from '@/data/config/buildConfig';
import { get, post, request } from '@/data/http/client';
import type { Answer } from './answers';
import { bookingPath } from './bookingPath';

const path = (id: string) => bookingPath('order', id);

/** A session that a pro has accepted. */
export const orders = {
  get: (id: string) => get<Answer<Serialized<OrderRecord>>>(path(id)),
  getProAccount: (id: string) => get<Answer<OrderProAccount>>(`${path(id)}/pro_account`),
  createChangeRequest: (id: string, potential: PotentialRequest) =>
    post<Answer<{ order: Serialized<OrderRecord> }>>(`${path(id)}/change_requests`, { body: { potential } }),
  tip: (id: string, amount: number) =>
    post<Answer<Serialized<OrderRecord>>>(`${path(id)}/tip`, { query: { amount } }),
  alertProLate: (id: string) => request('PUT', `${path(id)}/alert_pro_late`),
  /** Where the invoices can be downloaded, as one document. */
  getInvoicesAddress: (id: string) =>
    `${buildConfig.TOLVIK_BASE_URL}${buildConfig.API_BASE_PATH}${path(id)}/download_invoices`,
};
