import type { RouteProp } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { trackLoginEvent } from '@/integrations/tracking/events/login';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { AccountStepParams, MainStackParams } from '@/navigation/params';
import { SCREENS } from '@/navigation/screens';
import { Button } from '@/ui/buttons/Button';
import { dimensions } from '@/ui/tokens/styles';
import { Text } from '@/ui/typography/Text';

import { HEADER_MAX_TEXT_SCALE } from './headerStyles';

const t = translate('screens.main_container');

const SIGN_UP_SCREENS: string[] = [SCREENS.SIGNUP_CHOICE, SCREENS.SIGNUP];

const styles = StyleSheet.create({
  box: { width: dimensions.width / 2 - 40, alignItems: 'flex-end', marginRight: 20 },
  // Long names wrap to a second line.
  greeting: { textAlign: 'right' },
  // Extends towards the logo, so that the label stays on one line on narrow phones.
  button: { marginLeft: -10 },
});

/**
 * After the sign-in, the customer returns to the current screen. Sign-up screens, and the pro search that leads to
 * them, are no longer needed then: continue with the step after them.
 */
const getNextScreen = ({ name, params }: RouteProp<MainStackParams>) => {
  if (name === 'SearchPros') return 'CustomerSelection';
  return SIGN_UP_SCREENS.includes(name) ? (params as AccountStepParams | undefined)?.nextScreen : name;
};

/** Greets a signed-in customer. Others can sign in here and then continue their booking. */
export function HeaderRight({ route }: { route: RouteProp<MainStackParams> }) {
  const user = useAppSelector(getCurrentUser);
  const universeReference = useAppSelector(({ basket }) => basket.universe);
  const navigation = useMainStackNavigation();

  const signIn = () => {
    const { trackingContext } = (route.params ?? {}) as AccountStepParams;
    trackLoginEvent({
      eventType: 'LogInButtonClick',
      currentScreen: route.name,
      context: trackingContext,
      universeReference,
    });
    navigation.navigate('SignIn', {
      nextScreen: getNextScreen(route),
      context: 'booking_tunnel',
      trackingContext: 'HeaderTunnel',
    });
  };

  return (
    <View style={styles.box}>
      {user ? (
        <Text.SM maxFontSizeMultiplier={HEADER_MAX_TEXT_SCALE} style={styles.greeting}>
          {t('.hello', { firstName: user.first_name })}
        </Text.SM>
      ) : null}
      {!user && route.name !== 'SignIn' ? (
        <Button
          variant="secondary"
          size="sm"
          maxFontSizeMultiplier={HEADER_MAX_TEXT_SCALE}
          onPress={signIn}
          style={styles.button}
        >
          {t('.connect')}
        </Button>
      ) : null}
    </View>
  );
}
