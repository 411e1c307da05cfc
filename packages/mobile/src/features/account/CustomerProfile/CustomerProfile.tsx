import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { ProfileEditor } from './ProfileEditor';

/** Deleting the account ends the editor, and with it the question about unsaved changes. */
export function CustomerProfile() {
  const navigation = useMainStackNavigation();
  const user = useAppSelector(getCurrentUser);
  // The customer came back here while the account was being deleted.
  const isLeftWithoutAccount = useIsFocused() && !user;

  useEffect(() => {
    if (isLeftWithoutAccount) navigation.dispatch(resetNavigationToHome());
  }, [isLeftWithoutAccount, navigation]);

  return user ? <ProfileEditor user={user} /> : null;
}
