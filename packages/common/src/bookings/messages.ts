import type { OrderRecord, Serialized } from './types';

export type BookingMessage = {
  id: number | string;
  /** Distinguishes messages from notifications in a list of both. */
  type?: 'message';
  /** Any other category is a system message. */
  category: 'pro_to_user' | 'user_to_pro' | (string & {});
  user_read: boolean;
  title?: string | null;
  /** May be missing when the message has a photo. */
  body?: { text?: string | null; html?: string | null } | null;
  image?: string | null;
  emitted_at: string;
};

export type LatestMessage = BookingMessage & { order?: Serialized<OrderRecord> | null };
