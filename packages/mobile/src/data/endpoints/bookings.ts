import type { BookingType, OrderRecord, PotentialRecord, Received } from '@tolvik/common/bookings/types';
import { get, post, put, request } from '@/data/http/client';
import { pathSegment } from '@/data/http/url';

type Answer<Data> = { data: Data };

export type CancellationInfo = {
  public_id: string;
  cancellable: boolean;
  appointment: string;
  /** In cents, each until its moment. */
  fees: { until: string; amount: number }[];
};

export type CancelRequest = {
  reason: string;
  reason_detail?: string;
  /** Orders only: every session of a regular booking, or one. */
  all_potential_orders?: boolean;
};

/** Days of a pause of a regular cleaning, as "YYYY-MM-DD". */
export type Pause = { start_date: string; end_date: string };

const order = (id: string) => `/customer/orders/${pathSegment(id)}`;
const potential = (id: string) => `/customer/potentials/${pathSegment(id)}`;

/** What a customer can do about a booking that exists. A plain `request` leaves its answer unread: some have none. */
export const bookings = {
  getPotential: (id: string) => get<Answer<Received<PotentialRecord>>>(potential(id)),
  getNextOrder: (id: string) =>
    get<{ data?: { public_id?: string | null } | null }>(`${potential(id)}/orders/next`),

  tip: (id: string, amount: number) =>
    post<Answer<Received<OrderRecord>>>(`${order(id)}/tip`, { query: { amount } }),
  alertProLate: (id: string) => request('PUT', `${order(id)}/alert_pro_late`),
  acceptOtherPros: (id: string) =>
    put<Answer<Received<PotentialRecord>>>(`${potential(id)}/exclusive_accept_other_pros`),
  setInstantTaxCreditInterest: (id: string, isInterested: boolean) =>
    request('PUT', potential(id), { body: { potential: { instant_tax_credit_interested: isInterested } } }),

  getCancellationInfo: (publicIds: string[]) =>
    get<Answer<CancellationInfo[]>>('/customer/orders/cancellation_info', {
      query: { public_ids: publicIds },
    }),
  cancel: (type: BookingType, id: string, body: CancelRequest) =>
    request('DELETE', `${type === 'order' ? order(id) : potential(id)}/cancel`, { body }),

  getPauses: (id: string) => get<Answer<Pause[]>>(`${potential(id)}/pauses`),
  pause: (id: string, body: Pause & { reason: string }) =>
    request('POST', `${potential(id)}/pauses`, { body }),
};
