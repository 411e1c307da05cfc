import type { NotificationCategory } from '@tolvik/common/inAppNotification';
import type { IconName } from '@/ui/icons/Icon';
import type { ColorName } from '@/ui/tokens/colors';

/** Icon and colour of each category. */
export const NOTIFICATIONS: Record<NotificationCategory, { icon: IconName; color: ColorName }> = {
  counter_proposal: { icon: 'clock', color: 'primary100' },
  counter_proposals: { icon: 'clock', color: 'primary100' },
  counter_proposal_pro_cancellation_not_renew: { icon: 'pro-suit', color: 'error100' },
  proposal_exclusive_pro_no_response: { icon: 'no-pro', color: 'error100' },
  order_debit_failed: { icon: 'payment-safe', color: 'error100' },
  order_debit_preauthorization_failed: { icon: 'card-secure', color: 'error100' },
  order_pro_change_applied: { icon: 'edit', color: 'error100' },
  order_exclusive_pro_cancellation: { icon: 'no-pro', color: 'error100' },
  order_tip: { icon: 'sponsorship', color: 'success100' },
};
