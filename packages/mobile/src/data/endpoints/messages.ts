import type { BookingMessage, LatestMessage } from '@tolvik/common/bookings/messages';
import type { BookingType } from '@tolvik/common/bookings/types';
import { get, post, request } from '@/core/http/client';
import { type Picture, toFilePart } from '@/core/http/filePart';
import { bookingPath } from './bookingPath';
import { readList } from './responses';

/** On a slow network, a photo takes minutes to upload. */
const PHOTO_TIMEOUT_MS = 300_000;

export type NewMessage = { orderId: string; message?: string; image?: Picture };

const buildForm = async ({ message, image }: NewMessage) => {
  const form = new FormData();
  if (message) form.append('message', message);
  if (image) form.append('image', await toFilePart(image));
  return form;
};

export const messages = {
  /** The latest message of each order. */
  getLatest: async () => readList(await get<LatestMessage[] | null>('/customer/messages/orders_latest')),
  getByBooking: async (id: string, type: BookingType) =>
    readList(await get<BookingMessage[] | null>(`${bookingPath(type, id)}/messages`)),
  create: async (message: NewMessage) =>
    post<BookingMessage>(`${bookingPath('order', message.orderId)}/messages`, {
      body: await buildForm(message),
      isFormData: true,
      timeout: message.image ? PHOTO_TIMEOUT_MS : undefined,
    }),
  markAsRead: (orderId: string) => request('PUT', `${bookingPath('order', orderId)}/messages/mark_as_read`),
};
