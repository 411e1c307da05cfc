import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { get } from '@/data/http/client';

export const bookingPreviews = {
  getNext: () => get<{ data: BookingPreviewItem | null }>('/customer/bookings/next'),
  getPending: () => get<BookingPreviewItem[]>('/customer/bookings/pending'),
  getNotPending: () => get<BookingPreviewItem[]>('/customer/bookings/not_pending'),
};
