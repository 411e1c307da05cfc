import type { BookingType, CancellationInfo } from '@tolvik/common/bookings/types';
import { fillLists } from '@tolvik/common/fillLists';
import { request } from '@/core/http/client';
import { bookingPath } from './bookingPath';
import { getList } from './responses';

type CancelRequest = {
  reason: string;
  reason_detail?: string;
  /** Orders only: whether to cancel all sessions of a recurring booking, or only this one. */
  all_potential_orders?: boolean;
};

export const cancellations = {
  getInfo: async (publicIds: string[]) => {
    const query = { public_ids: publicIds };
    const { data } = await getList<CancellationInfo>('/customer/orders/cancellation_info', { query });
    return { data: data.map((info) => fillLists(info, 'fees')) };
  },
  create: (type: BookingType, id: string, body: CancelRequest) =>
    request('DELETE', `${bookingPath(type, id)}/cancel`, { body }),
};
