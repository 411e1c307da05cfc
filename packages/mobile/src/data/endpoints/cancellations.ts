import type { BookingType, CancellationInfo } from '@tolvik/common/bookings/types';
import { get, request } from '@/data/http/client';
import type { Answer } from './answers';
import { bookingPath } from './bookingPath';
import { CHANGE_TIMEOUT_MS } from './timeouts';

export type CancelRequest = {
  reason: string;
  reason_detail?: string;
  /** Orders only: every session of a regular booking, or one. */
  all_potential_orders?: boolean;
};

export const cancellations = {
  getInfo: (publicIds: string[]) =>
    get<Answer<CancellationInfo[]>>('/customer/orders/cancellation_info', {
      query: { public_ids: publicIds },
    }),
  create: (type: BookingType, id: string, body: CancelRequest) =>
    request('DELETE', `${bookingPath(type, id)}/cancel`, { body, timeout: CHANGE_TIMEOUT_MS }),
};
