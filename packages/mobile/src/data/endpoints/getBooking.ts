import type { BookingType } from '@tolvik/common/bookings/types';
import { orders } from './orders';
import { potentials } from './potentials';

export const getBooking = (type: BookingType, id: string) => (type === 'order' ? orders : potentials).get(id);
