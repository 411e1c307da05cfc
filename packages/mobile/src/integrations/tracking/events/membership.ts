import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { getMembershipProperties } from '../membershipProperties';
import { logAmplitudeEvent } from '../productAnalytics';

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
