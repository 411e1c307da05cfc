import { EventEmitter } from 'node:events';
import { createAccounts } from './accounts.ts';
import { createEvents } from './events/events.ts';
import type { Memory } from './memory.ts';
import { savedCards } from './records/creditCards.ts';
import { CUSTOMERS } from './records/customers.ts';
import { startDemo } from './records/demo.ts';
import { pastBookings } from './records/pastBookings.ts';
import { createSettings } from './records/settings.ts';

const createMemory = (): Memory => ({
  accounts: createAccounts(CUSTOMERS),
  settings: createSettings(),
  features: {},
  pushes: new EventEmitter(),
  checkout: { skipPreauthorization: false, warnings: [], bankAnswer: 'accepts' },
  ...pastBookings(),
  creditCards: savedCards(),
  messages: [],
  sentPictures: new Map(),
  notifications: [],
});

/** The state of one sandbox, and the events that change it from outside the app. */
export const createState = () => {
  const memory = createMemory();
  const events = createEvents(memory);
  startDemo(memory, events);
  return Object.assign(memory, { events });
};

export type State = ReturnType<typeof createState>;
