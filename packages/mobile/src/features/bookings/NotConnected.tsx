import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const CIRCLE_SIZE = 80;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 20,
    backgroundColor: colors.background,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    backgroundColor: colors.ink10,
  },
  emoji: { fontSize: 34, lineHeight: 44 },
});

type NotConnectedProps = {
  emoji: string;
  /** The prefix of the text keys. */
  scope: 'screens.bookings_list_not_connected' | 'screens.messages.not_connected';
  /** Opens after the sign-in. */
  nextScreen: 'Bookings' | 'Messages';
  testID: string;
};

/** Explains a tab to a customer who is not signed in, and offers the sign-in. */
export const NotConnected = ({ emoji, scope, nextScreen, testID }: NotConnectedProps) => {
  const navigation = useMainStackNavigation();
  const t = translate(scope);
  return (
    <View style={styles.screen} testID={testID}>
      <View aria-hidden style={styles.circle}>
        <Text style={styles.emoji}>{emoji}</Text>
      </View>
      <Title.MD centered role="heading">
        {t('.title')}
      </Title.MD>
      <Text centered>{t('.text')}</Text>
      <Button size="lg" onPress={() => navigation.navigate('SignIn', { nextScreen })}>
        {t('.login')}
      </Button>
    </View>
  );
};
