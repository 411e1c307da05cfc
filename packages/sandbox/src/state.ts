import { createAccounts } from './accounts.ts';
import type { Message } from './conversations.ts';
import { createEvents } from './events/events.ts';
import type { Notification } from './notifications.ts';
import { createCheckout } from './records/checkout.ts';
import { savedCards } from './records/creditCards.ts';
import { CUSTOMERS } from './records/customers.ts';
import { startDemo } from './records/demo.ts';
import { pastBookings } from './records/pastBookings.ts';
import { createFeatures, createSettings } from './records/settings.ts';

const createMemory = () => ({
  accounts: createAccounts(CUSTOMERS),
  settings: createSettings(),
  features: createFeatures(),
  checkout: createCheckout(),
  ...pastBookings(),
  creditCards: savedCards(),
  messages: [] as Message[],
  sentPictures: new Map<string, { type: string; content: Buffer }>(),
  notifications: [] as Notification[],
  /** Only taken in, for tests to look at. */
  trackingEvents: [] as unknown[],
  surveyAnswers: [] as unknown[],
  callBackRequests: [] as string[],
});

export type Memory = ReturnType<typeof createMemory>;

/** What one sandbox remembers between requests, and the events that change it from outside the app. */
export const createState = () => {
  const memory = createMemory();
  const state = Object.assign(memory, { events: createEvents(memory) });
  startDemo(state);
  return state;
};

export type State = ReturnType<typeof createState>;
