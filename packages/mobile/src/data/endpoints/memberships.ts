import { request } from '@/data/http/client';
import { pathSegment } from '@/data/http/url';
import { getRecord } from './responses';

const membershipPath = (publicId: string) => `/customer/memberships/${pathSegment(publicId)}`;

export const memberships = {
  /** `exit_url` is where the portal leads back to. */
  getBillingPortal: (publicId: string, exit_url: string) =>
    getRecord<{ url?: string }>(`${membershipPath(publicId)}/billing_portal`, { query: { exit_url } }),
  /** The status says it all. */
  delete: (publicId: string) => request('DELETE', membershipPath(publicId)),
};
