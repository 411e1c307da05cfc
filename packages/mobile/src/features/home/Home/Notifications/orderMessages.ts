import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { isUnread } from '@/data/queries/messages';

export type OrderMessage = BookingMessage & { order: OrderRecord };

/** Leaves out messages without an order: they have no pro to name, and no booking to open. */
export const getUnreadOrderMessages = (messages: (BookingMessage & { order?: OrderRecord })[] = []) =>
  messages.filter((message): message is OrderMessage => Boolean(message.order) && isUnread(message));
