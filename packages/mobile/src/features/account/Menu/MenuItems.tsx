import { translate } from '@tolvik/common/texts/translate';
import { useFeature } from '@/data/queries/features';
import type { User } from '@/data/session/user';
import { useMainStackNavigation } from '@/navigation/hooks';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { NavigationItemContent } from '@/ui/layout/NavigationItemContent';
import { NavigationItemIcon } from '@/ui/layout/NavigationItemIcon';
import { NavigationItemTitle } from '@/ui/layout/NavigationItemTitle';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { getMenuSections } from './menuSections';

const t = translate('screens.menu');

export function MenuItems({ user }: { user: User }) {
  const navigation = useMainStackNavigation();
  const isCleaningClubOpen = useFeature('membership_cleaning');

  return getMenuSections({ user, isCleaningClubOpen }).map(({ name, entries }) => (
    <NavigationSection key={name} title={t(`.titles.${name}`)}>
      {entries.map((entry) => {
        const title = t(`.items.${entry.name}`);
        return (
          <NavigationItem key={entry.name} label={title} onPress={() => entry.open({ user, navigation })}>
            <NavigationItemIcon name={entry.iconName} />
            <NavigationItemContent>
              <NavigationItemTitle>{title}</NavigationItemTitle>
            </NavigationItemContent>
          </NavigationItem>
        );
      })}
    </NavigationSection>
  ));
}
