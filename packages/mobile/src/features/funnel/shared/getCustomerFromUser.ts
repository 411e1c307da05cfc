import type { BasketCustomer } from '@tolvik/common/basket/basketState';
import type { UserRecord } from '@tolvik/common/user';

/** A booking for the customers themselves, as far as we know them. */
export const getCustomerFromUser = ({
  salutation,
  first_name = '',
  last_name = '',
  phone,
}: Partial<UserRecord>): BasketCustomer => ({
  salutation,
  first_name,
  last_name,
  phone: phone ?? undefined,
});
