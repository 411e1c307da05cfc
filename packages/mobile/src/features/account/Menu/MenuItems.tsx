import { translate } from '@tolvik/common/texts/translate';
import { useFeature } from '@/data/queries/features';
import type { User } from '@/data/session/user';
import { useMainStackNavigation } from '@/navigation/hooks';
import { NavigationRow } from '@/ui/layout/NavigationRow';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { getMenuSections } from './menuSections';

const t = translate('screens.menu');

export function MenuItems({ user }: { user: User }) {
  const navigation = useMainStackNavigation();
  const isCleaningClubOpen = useFeature('membership_cleaning');

  return getMenuSections({ user, isCleaningClubOpen }).map(({ name, entries }) => (
    <NavigationSection key={name} title={t(`.titles.${name}`)}>
      {entries.map((entry) => (
        <NavigationRow
          key={entry.name}
          iconName={entry.iconName}
          onPress={() => entry.open({ user, navigation })}
        >
          {t(`.items.${entry.name}`)}
        </NavigationRow>
      ))}
    </NavigationSection>
  ));
}
