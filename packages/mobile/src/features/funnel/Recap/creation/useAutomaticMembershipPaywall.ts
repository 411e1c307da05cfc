import { useEffect, useEffectEvent, useState } from 'react';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { useAppSelector } from '@/data/store/store';
import { isPayingNow } from '@/features/basket/shared/payment/usePaymentMutation';
import { useShouldAutomaticallyShowMembershipPaywall } from '@/features/membership/shared/useShouldAutomaticallyShowMembershipPaywall';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useMembershipPaywall } from '@/navigation/useMembershipPaywall';

export const DELAY_TO_AUTOMATICALLY_SHOW_MEMBERSHIP_PAYWALL = 500;

/** Speaks of the club to whoever is not in it when they arrive, unless they have gone on by then. */
export const useAutomaticMembershipPaywall = () => {
  const navigation = useMainStackNavigation();
  const { openMembershipPaywall } = useMembershipPaywall();
  const hasMembership = useAppSelector(hasOrWantsMembership);
  const [isDue] = useState(useShouldAutomaticallyShowMembershipPaywall({ hasMembership }));

  const open = useEffectEvent(() => {
    if (navigation.isFocused() && !isPayingNow()) openMembershipPaywall();
  });
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => open(), DELAY_TO_AUTOMATICALLY_SHOW_MEMBERSHIP_PAYWALL);
    return () => clearTimeout(timer);
  }, [isDue]);
};
