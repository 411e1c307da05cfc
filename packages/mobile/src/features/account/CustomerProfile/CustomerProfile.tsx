import { getCurrentUser } from '@/data/store/slices/users';
import { useAppSelector } from '@/data/store/store';
import { ProfileEditor } from './ProfileEditor';

/** Deleting the account ends the editor, and with it the question about unsaved changes. */
export function CustomerProfile() {
  const user = useAppSelector(getCurrentUser);
  return user ? <ProfileEditor user={user} /> : null;
}
