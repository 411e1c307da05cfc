import type { BookingStage, BookingType, PrestationGroup } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { get } from '@/data/http/client';

/** A booking as lists show it. */
export type BookingPreviewItem = {
  public_id: string;
  type: BookingType;
  universe: UniverseReference;
  stage: BookingStage;
  title: string;
  subtitle: string;
  appointment: string;
  weekly_recurrence?: number | null;
  /** When a regular childcare begins. */
  starts_at?: string | null;
  prestations: PrestationGroup[];
  free_meeting?: boolean;
  pro?: { first_name: string } | null;
};

export const bookingPreviews = {
  getNext: () => get<{ data: BookingPreviewItem | null }>('/customer/bookings/next'),
  getPending: () => get<BookingPreviewItem[]>('/customer/bookings/pending'),
  getNotPending: () => get<BookingPreviewItem[]>('/customer/bookings/not_pending'),
};
