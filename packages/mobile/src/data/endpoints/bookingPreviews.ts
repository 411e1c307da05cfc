import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { get } from '@/core/http/client';
import { readList } from './responses';

const getPreviews = async (path: string) => readList(await get<BookingPreviewItem[] | null>(path));

export const bookingPreviews = {
  /** The response has no `data` if there are no bookings. */
  getNext: () => get<{ data?: BookingPreviewItem | null } | null>('/customer/bookings/next'),
  getPending: () => getPreviews('/customer/bookings/pending'),
  getNotPending: () => getPreviews('/customer/bookings/not_pending'),
};
