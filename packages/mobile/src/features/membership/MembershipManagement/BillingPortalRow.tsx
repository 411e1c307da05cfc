import { translate } from '@tolvik/common/texts/translate';
import { openWebPage } from '@/integrations/browser/openAddress';
import { SubscriptionRow } from './SubscriptionRow';
import { useTrackMembershipManagement } from './useTrackMembershipManagement';

const t = translate('screens.membership_management.buttons');

export function BillingPortalRow({ url }: { url?: string }) {
  const track = useTrackMembershipManagement();
  const open = () => {
    openWebPage(url);
    track('ManageMembershipLinkClick');
  };
  return <SubscriptionRow label={t('.manage_subscription')} onPress={open} />;
}
