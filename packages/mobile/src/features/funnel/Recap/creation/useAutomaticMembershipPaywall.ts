import { useEffect, useEffectEvent, useState } from 'react';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { useAppSelector } from '@/data/store/store';
import { isSendingBookingNow } from '@/features/basket/shared/payment/useSendBooking';
import { useShouldAutomaticallyShowMembershipPaywall } from '@/features/membership/shared/useShouldAutomaticallyShowMembershipPaywall';
import { useMembershipPaywall } from '@/navigation/useMembershipPaywall';

const DELAY_TO_AUTOMATICALLY_SHOW_MEMBERSHIP_PAYWALL = 500;

/**
 * Opens the membership paywall shortly after the screen if the customer is not a member,
 * unless they have left the screen or are paying by then.
 */
export const useAutomaticMembershipPaywall = () => {
  const { openMembershipPaywall } = useMembershipPaywall();
  const hasMembership = useAppSelector(hasOrWantsMembership);
  const [shouldOpen] = useState(useShouldAutomaticallyShowMembershipPaywall({ hasMembership }));

  const open = useEffectEvent(() => {
    if (!isSendingBookingNow()) openMembershipPaywall();
  });
  useEffect(() => {
    if (!shouldOpen) return;
    const timer = setTimeout(() => open(), DELAY_TO_AUTOMATICALLY_SHOW_MEMBERSHIP_PAYWALL);
    return () => clearTimeout(timer);
  }, [shouldOpen]);
};
