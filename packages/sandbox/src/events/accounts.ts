import { HttpError } from '../http/response.ts';
import type { Memory } from '../memory.ts';

/** What banks and the tax office do. `customer` is a public id or an e-mail address. */
export const accountEvents = (state: Memory) => {
  const find = (customer: string) => {
    const account = state.accounts.get(customer) ?? state.accounts.findByEmail(customer);
    if (!account) throw new HttpError(404, { error: `There is no customer ${customer}` });
    return account;
  };

  return {
    /** The first debit, on the day after the appointment, activates the membership. */
    membershipIsDebited(customer: string) {
      const { membership } = find(customer).user;
      if (membership) Object.assign(membership, { status: 'active', has_subscription_id: true });
      return [];
    },

    taxCreditIsActivated(customer: string) {
      const account = find(customer);
      account.user.tolvik_care_pairing_initialized = true;
      account.hasTaxCredit = true;
      return [];
    },

    /** The bank declines the next payment. */
    bankRefuses() {
      state.checkout.bankAnswer = 'refuses';
      return [];
    },

    bankAsksTheCustomer() {
      state.checkout.bankAnswer = 'asks the customer';
      return [];
    },
  };
};
