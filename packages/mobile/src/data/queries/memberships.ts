/*
 * Fetches the billing portal of a membership and cancels memberships. The query runs only while
 * the caller enables it, and the cancellation goes through `sendChange` with a check of the user's
 * current membership.
 */
import { useMutation, useQuery } from '@tanstack/react-query';
import { getCurrentCountry } from '@tolvik/common/country';
import { TOLVIK_HOMEPAGE_LINK } from '@/core/config/links';
import { sendChange } from '@/core/http/sendChange';
import { memberships } from '@/data/endpoints/memberships';
import { user } from '@/data/endpoints/user';

const createBillingPortalQueryKey = (publicId: string) => ['membership', publicId, 'billing_portal'];

/** The web page where members can change their payment method or end their subscription. */
export const useGetBillingPortalQuery = ({ publicId, enabled }: { publicId: string; enabled: boolean }) => {
  const { data, error } = useQuery({
    queryKey: createBillingPortalQueryKey(publicId),
    queryFn: async () =>
      (await memberships.getBillingPortal(publicId, TOLVIK_HOMEPAGE_LINK[getCurrentCountry()])).data,
    enabled,
  });
  return { billingPortal: data, billingPortalError: error };
};

export const useDeleteMembershipMutation = (afterRequest: () => void) => {
  const { mutate, isPending, error } = useMutation({
    meta: { change: 'membership_cancellation' },
    // The check compares ids, so the cancellation counts as done if the user has no membership
    // left or already has a different one.
    mutationFn: ({ publicId }: { publicId: string }) =>
      sendChange(
        () => memberships.delete(publicId),
        async () => (await user.get()).membership?.public_id !== publicId,
      ),
    // Runs after a failure as well as a success, so the callback can't assume that the membership
    // has ended.
    onSettled: () => afterRequest(),
  });
  return { cancelMembership: mutate, isCancellingMembership: isPending, cancelMembershipErrors: error };
};
