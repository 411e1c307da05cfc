import { createAccounts } from './accounts.ts';
import type { Order, Potential } from './bookings/records.ts';
import { createCheckout } from './records/checkout.ts';
import { CUSTOMERS } from './records/customers.ts';
import { createFeatures, createSettings } from './records/settings.ts';
import { pastVisits } from './records/visits.ts';

/** What one sandbox remembers between requests. Each resource has an entry of its own. */
export const createState = () => ({
  accounts: createAccounts(CUSTOMERS),
  settings: createSettings(),
  features: createFeatures(),
  checkout: createCheckout(),
  visits: pastVisits(),
  potentials: [] as Potential[],
  orders: [] as Order[],
  /** Only taken in, for tests to look at. */
  trackingEvents: [] as unknown[],
  surveyAnswers: [] as unknown[],
});

export type State = ReturnType<typeof createState>;
