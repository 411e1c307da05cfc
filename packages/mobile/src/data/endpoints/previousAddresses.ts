import type { PostalAddress } from '@tolvik/common/address';
import { getList } from './responses';

export const previousAddresses = {
  getAll: () => getList<PostalAddress>('/customer/previous_addresses'),
};
