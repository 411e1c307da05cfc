import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToAccountScreen } from '@/navigation/resets';
import { MemberScreen } from './MemberScreen';

/**
 * Goes back to the account tab if the membership ends while this screen is open, for instance in the billing portal.
 * Waits for the focus, so as not to close a booking that a push notification has opened on top.
 */
export function MembershipManagement() {
  const navigation = useMainStackNavigation();
  const user = useAppSelector(getCurrentUser);
  const membership = user?.membership;
  const hasEnded = Boolean(user) && !membership;
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!hasEnded || !isFocused) return;
    const navigationParams = { isMembershipDeleted: true };
    navigation.dispatch(resetNavigationToAccountScreen({ navigationParams }));
  }, [hasEnded, isFocused, navigation]);

  return membership ? <MemberScreen membership={membership} /> : null;
}
