import type { BookingType } from '@tolvik/common/bookings/types';
import type { createAccounts } from './accounts.ts';
import type { Order, Potential } from './bookings/records.ts';
import type { Text } from './http/text.ts';
import type { createCheckout } from './records/checkout.ts';
import type { CreditCard } from './records/creditCards.ts';
import type { createSettings } from './records/settings.ts';

export type Message = {
  id: string;
  /** All sessions that came out of one request share a conversation. */
  potential: string;
  /** With whom; a message of the marketplace has none and stays when the pro changes. */
  pro?: string;
  category: 'pro_to_user' | 'user_to_pro' | 'information';
  user_read: boolean;
  title: Text | null;
  body: { text: string | Text; html: string | Text };
  image: string | null;
  emitted_at: string;
};

export type NotificationCategory =
  | 'counter_proposal'
  | 'counter_proposals'
  | 'counter_proposal_pro_cancellation_not_renew'
  | 'proposal_exclusive_pro_no_response'
  | 'order_debit_failed'
  | 'order_debit_preauthorization_failed'
  | 'order_pro_change_applied'
  | 'order_exclusive_pro_cancellation'
  | 'order_tip';

export type Notification = {
  id: string;
  /** The customer's public id. */
  customer: string;
  category: NotificationCategory;
  /** The names that the notification's text speaks of. */
  content_interpolations: Record<string, string | Text>;
  object: { public_id: string; type: BookingType };
  url: string | null;
  expired: boolean;
  action_required: boolean;
  action_fulfilled: boolean;
  read: boolean;
};

/** What one sandbox remembers between requests. */
export type Memory = {
  accounts: ReturnType<typeof createAccounts>;
  settings: ReturnType<typeof createSettings>;
  /** Server-side switches, by name. */
  features: Record<string, boolean>;
  checkout: ReturnType<typeof createCheckout>;
  potentials: Potential[];
  orders: Order[];
  creditCards: CreditCard[];
  messages: Message[];
  sentPictures: Map<string, { type: string; content: Buffer }>;
  notifications: Notification[];
  /** Only taken in, for tests to look at. */
  trackingEvents: unknown[];
  surveyAnswers: unknown[];
  callBackRequests: string[];
};
