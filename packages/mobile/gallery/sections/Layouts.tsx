import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/choices/Checkbox';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { NavigationItemContent } from '@/ui/layout/NavigationItemContent';
import { NavigationItemContentSubtitle } from '@/ui/layout/NavigationItemContentSubtitle';
import { NavigationItemIcon } from '@/ui/layout/NavigationItemIcon';
import { NavigationItemTitle } from '@/ui/layout/NavigationItemTitle';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const LONG_TEXT = 'Retrouvez vos adresses, vos moyens de paiement, vos factures et vos attestations fiscales';
/** A phone with a home indicator at the bottom. */
const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 34, left: 0 },
};

const Menu = () => (
  <>
    <NavigationSection title="Mes préférences">
      <NavigationItem>
        <NavigationItemIcon name="account-profile-filled" />
        <NavigationItemContent>
          <NavigationItemTitle>Mon profil</NavigationItemTitle>
        </NavigationItemContent>
      </NavigationItem>
      {false}
      <NavigationItem arrow="to">
        <NavigationItemIcon name="heart" isRound backgroundColor={colors.primary10} />
        <NavigationItemContent isNew>
          <NavigationItemTitle>
            Mes professionnelles préférées et celles que je ne veux plus
          </NavigationItemTitle>
          <NavigationItemContentSubtitle level={2}>{LONG_TEXT}</NavigationItemContentSubtitle>
        </NavigationItemContent>
      </NavigationItem>
    </NavigationSection>
    <NavigationSection>
      <NavigationItem disabled>
        <NavigationItemContent hasSmallIconGap>
          <NavigationItemTitle>Pas disponible</NavigationItemTitle>
        </NavigationItemContent>
      </NavigationItem>
    </NavigationSection>
  </>
);

export const Layouts = () => (
  <SafeAreaProvider initialMetrics={PHONE}>
    <View style={{ height: 620, marginHorizontal: -20 }}>
      <ScreenLayout title="Mon compte" text={LONG_TEXT} hasMargin={false}>
        <Menu />
      </ScreenLayout>
    </View>
    <View style={{ height: 320, marginHorizontal: -20 }}>
      <ScreenLayout title="Confirmer" footer={<Button hasFullWidth>Continuer</Button>}>
        <Checkbox checked label="Recevoir">
          <Text>Recevoir un rappel la veille</Text>
        </Checkbox>
      </ScreenLayout>
    </View>
  </SafeAreaProvider>
);
