import { translate } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import { useMainStackNavigation } from '@/navigation/hooks';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { NavigationItemContent } from '@/ui/layout/NavigationItemContent';
import { NavigationItemIcon } from '@/ui/layout/NavigationItemIcon';
import { NavigationItemTitle } from '@/ui/layout/NavigationItemTitle';

const t = translate('screens.customer_profile.menu');

/** What a customer can do with the account itself. Pros can't delete theirs here: it is also their business. */
export function Actions({ user }: { user: User }) {
  const navigation = useMainStackNavigation();
  if (user.pro_account) return null;
  return (
    <NavigationItem
      label={t('.delete_account')}
      onPress={() => navigation.navigate('AccountDeleteConfirmation')}
    >
      <NavigationItemIcon name="delete" />
      <NavigationItemContent>
        <NavigationItemTitle>{t('.delete_account')}</NavigationItemTitle>
      </NavigationItemContent>
    </NavigationItem>
  );
}
