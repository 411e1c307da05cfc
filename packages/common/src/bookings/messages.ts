import type { OrderRecord, Serialized } from './types';

export type BookingMessage = {
  id: number | string;
  /** Tells it from a notification where both are listed. */
  type?: 'message';
  /** Any other category is a message of ours. */
  category: 'pro_to_user' | 'user_to_pro' | (string & {});
  user_read: boolean;
  title?: string | null;
  body: { text: string; html: string };
  image?: string | null;
  emitted_at: string;
};

export type LatestMessage = BookingMessage & { order?: Serialized<OrderRecord> | null };
