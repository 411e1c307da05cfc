import { createAccounts } from './accounts.ts';
import { CUSTOMERS } from './records/customers.ts';

/** What one sandbox remembers between requests. Each resource has an entry of its own. */
export const createState = () => ({
  accounts: createAccounts(CUSTOMERS),
});

export type State = ReturnType<typeof createState>;
