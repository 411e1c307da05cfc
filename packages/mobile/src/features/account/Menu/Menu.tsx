import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCounter } from '@/data/hooks/useCounter';
import { useFeature } from '@/data/queries/features';
import type { User } from '@/data/session/user';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { MainTabsParams } from '@/navigation/params';
import { resetNavigationToHome } from '@/navigation/resets';
import { Alert } from '@/ui/alerts/Alert';
import { TextButton } from '@/ui/buttons/TextButton';
import { NavigationRow } from '@/ui/layout/NavigationRow';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { Footer } from '../legal/Footer';
import { getMenuSections } from './menuSections';

const t = translate('screens.menu');

const styles = StyleSheet.create({
  alert: { margin: 20 },
  sections: { marginBottom: 20 },
});

/** A gesture that support can explain to a customer. */
const PRESSES_TO_DIAGNOSTIC = 7;

/** The account tab of a signed-in customer. */
export function Menu() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { params } = useRoute<RouteProp<MainTabsParams, 'MyAccount'>>();
  const user = useAppSelector(getCurrentUser);
  const pressVersion = useDiagnosticShortcut();

  // A booking locks the address in the profile, and its end unlocks it.
  useFocusEffect(
    useCallback(() => {
      dispatch(actions.users.fetchCustomer());
    }, [dispatch]),
  );

  const signOut = () => {
    dispatch(actions.users.signout());
    navigation.dispatch(resetNavigationToHome());
  };

  return (
    <ScreenLayout hasMargin={false}>
      {params?.isMembershipDeleted ? (
        <Alert
          type="success"
          content={t('.alerts.membership_delete_success')}
          isClosable
          style={styles.alert}
        />
      ) : null}
      <View style={styles.sections}>{user ? <MenuItems user={user} /> : null}</View>
      <TextButton size="sm" centered onPress={signOut}>
        {t('.disconnect')}
      </TextButton>
      <Footer debugMode={pressVersion} />
    </ScreenLayout>
  );
}

function MenuItems({ user }: { user: User }) {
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

/** Opens the hidden diagnostic screen after some presses on the version of the app. */
const useDiagnosticShortcut = () => {
  const navigation = useMainStackNavigation();
  const { value, increment, reset } = useCounter();

  useEffect(() => {
    if (value < PRESSES_TO_DIAGNOSTIC) return;
    reset();
    navigation.navigate('Diagnostic');
  }, [value, reset, navigation]);

  return increment;
};
