import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { ProfileEditor } from './ProfileEditor';

/** Unmounts the editor when the account is deleted, so that it does not ask about unsaved changes. */
export function CustomerProfile() {
  const navigation = useMainStackNavigation();
  const user = useAppSelector(getCurrentUser);
  // True if the customer went back to this screen while the server was deleting the account.
  const isOpenWithoutAccount = useIsFocused() && !user;

  useEffect(() => {
    if (isOpenWithoutAccount) navigation.dispatch(resetNavigationToHome());
  }, [isOpenWithoutAccount, navigation]);

  return user ? <ProfileEditor user={user} /> : null;
}
