import type { BookingType } from '@tolvik/common/bookings/types';
import { pathSegment } from '@/core/http/url';

const COLLECTIONS: Record<BookingType, string> = { order: 'orders', potential: 'potentials' };

export const bookingPath = (type: BookingType, id: string) =>
  `/customer/${COLLECTIONS[type]}/${pathSegment(id)}`;
