import { translate } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import { useMainStackNavigation } from '@/navigation/hooks';
import { NavigationRow } from '@/ui/layout/NavigationRow';

const t = translate('screens.customer_profile.menu');

/** Link to delete the account. Hidden from pros, because they also work with their account. */
export function Actions({ user }: { user: User }) {
  const navigation = useMainStackNavigation();
  if (user.pro_account) return null;
  return (
    <NavigationRow iconName="delete" onPress={() => navigation.navigate('AccountDeleteConfirmation')}>
      {t('.delete_account')}
    </NavigationRow>
  );
}
