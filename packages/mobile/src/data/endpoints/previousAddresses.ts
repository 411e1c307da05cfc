import type { PostalAddress } from '@tolvik/common/address';
import { getList } from './answers';

export const previousAddresses = {
  getAll: () => getList<PostalAddress>('/customer/previous_addresses'),
};
