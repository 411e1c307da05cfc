import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { logAmplitudeEvent } from '../productAnalytics';

/** All `undefined` for customers who are not in the club. */
export const getMembershipProperties = (user?: Pick<CustomerIdentity, 'membership'> | null) => ({
  membershipStatus: user?.membership?.status,
  membershipOrigin: user?.membership?.origin,
  membershipCreatedAt: user?.membership?.created_at,
});

type MembershipEvent = {
  eventType:
    | 'ClosePaywallButtonClick'
    | 'SubscribePaywallButtonClick'
    | 'SkipPaywallButtonClick'
    | 'MoreDetailsMembershipClick'
    | 'MembershipSwitchClick'
    | 'MembershipMenuClick'
    | 'ManageMembershipLinkClick'
    | 'CancelMembershipLinkClick'
    | 'ConfirmClubCancellationButtonClick';
  /** The name of the route. */
  currentScreen: string;
  user?: Pick<CustomerIdentity, 'public_id' | 'membership'> | null;
  universeReference?: string;
  additionalData?: Record<string, unknown>;
};

export const trackMembershipEvent = ({
  eventType,
  currentScreen,
  user,
  universeReference,
  additionalData,
}: MembershipEvent) => {
  const membership = getMembershipProperties(user);
  const { membershipCreatedAt } = membership;
  logAmplitudeEvent({
    eventType,
    userPublicId: user?.public_id,
    universeReference,
    screen: currentScreen,
    additionalData: {
      ...additionalData,
      ...membership,
      membershipCreatedAt: membershipCreatedAt && formatStandardDate(membershipCreatedAt),
    },
  });
};
