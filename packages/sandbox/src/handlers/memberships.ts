/*
 * Lets a paying member open the billing portal or end the subscription. Both routes pass through
 * the same check first, so a membership that is not paid, or that belongs to someone else, is
 * answered as if it did not exist.
 */
import { type Call, type Handlers, notFound } from '../http/response.ts';
import { sandboxUrl, text } from '../http/text.ts';
import { leaveClub } from '../membership.ts';
import { requireAccount } from './requireAccount.ts';

/** The signed-in customer, if the membership in the path is theirs and a paid one. */
const requireMember = (call: Call) => {
  const account = requireAccount(call);
  const { membership } = account.user;
  if (membership?.public_id === call.params.id && membership?.origin === 'paid') return account;
  throw notFound(text('Cet abonnement n’existe pas', 'There is no such subscription'));
};

export const memberships: Handlers = {
  'GET /customer/memberships/:id/billing_portal': (call) => {
    requireMember(call);
    // Encoded, so that a `?` or `&` within the exit URL stays part of this one parameter. A
    // missing exit URL becomes an empty one.
    const exit = encodeURIComponent(String(call.query.exit_url ?? ''));
    return { data: { url: sandboxUrl(`/pages/billing-portal?member=${call.params.id}&exit_url=${exit}`) } };
  },

  'DELETE /customer/memberships/:id': (call) => {
    leaveClub(call.state, requireMember(call));
    return {};
  },
};
