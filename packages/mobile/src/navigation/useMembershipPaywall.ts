/*
 * Opens the paywall by route name and closes it with a plain step back, through callbacks that
 * stay the same while the navigation object does.
 */
import { useCallback } from 'react';
import { useMainStackNavigation } from '@/navigation/hooks';

export const useMembershipPaywall = () => {
  const navigation = useMainStackNavigation();
  const openMembershipPaywall = useCallback(() => navigation.navigate('MembershipPaywall'), [navigation]);
  const closeMembershipPaywall = useCallback(() => navigation.goBack(), [navigation]);
  return { openMembershipPaywall, closeMembershipPaywall };
};
