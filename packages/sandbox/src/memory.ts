import type { EventEmitter } from 'node:events';
import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { Config } from '@tolvik/common/config';
import type { InAppNotification } from '@tolvik/common/inAppNotification';
import type { createAccounts } from './accounts.ts';
import type { Order, Potential } from './bookings/records.ts';
import type { Push } from './events/push.ts';
import type { Multilingual } from './http/text.ts';
import type { CreditCard } from './records/creditCards.ts';

export type Message = Multilingual<BookingMessage> & {
  category: 'pro_to_user' | 'user_to_pro' | 'information';
  emitted_at: string;
  /** All sessions of a request share one conversation. */
  potential: string;
  /** Unset for messages of the marketplace, which stay visible after a change of pro. */
  pro?: string;
};

export type Notification = Multilingual<InAppNotification> & {
  /** The customer's public id. */
  customer: string;
};

/** The state of one sandbox. */
export type Memory = {
  accounts: ReturnType<typeof createAccounts>;
  settings: Config;
  /** Feature flags by name. The app has defaults for those that are missing here. */
  features: Record<string, boolean>;
  /** Emits the push notifications to the open apps, under the customer's public id. */
  pushes: EventEmitter<Record<string, [Push]>>;
  /** How the next booking request is validated and paid. */
  checkout: {
    skipPreauthorization: boolean;
    warnings: Multilingual<PotentialWarning>[];
    /** Applies to the next payment only. */
    bankAnswer: 'accepts' | 'refuses' | 'asks the customer';
    /** The card whose payment the customer has to confirm: the next request does not contain it. */
    cardToConfirm?: string;
  };
  potentials: Potential[];
  orders: Order[];
  creditCards: CreditCard[];
  messages: Message[];
  sentPictures: Map<string, { type: string; content: Buffer }>;
  notifications: Notification[];
};
