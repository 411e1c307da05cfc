import { request } from '@/core/http/client';
import { pathSegment } from '@/core/http/url';
import { getRecord } from './responses';

const membershipPath = (publicId: string) => `/customer/memberships/${pathSegment(publicId)}`;

export const memberships = {
  /** The portal links back to `exit_url`. */
  getBillingPortal: (publicId: string, exit_url: string) =>
    getRecord<{ url?: string }>(`${membershipPath(publicId)}/billing_portal`, { query: { exit_url } }),
  /** Only the status of the response matters. */
  delete: (publicId: string) => request('DELETE', membershipPath(publicId)),
};
