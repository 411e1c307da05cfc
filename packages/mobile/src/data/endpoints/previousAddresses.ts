import type { PostalAddress } from '@tolvik/common/address';
import { get } from '@/data/http/client';
import type { Answer } from './answers';

export const previousAddresses = {
  getAll: () => get<Answer<PostalAddress[]>>('/customer/previous_addresses'),
};
