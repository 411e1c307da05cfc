import type { UserRecord } from '../user';
import type { BasketCustomer } from './basketState';

/** The customer in the basket when customers book for themselves. Some fields of their account may be empty. */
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
