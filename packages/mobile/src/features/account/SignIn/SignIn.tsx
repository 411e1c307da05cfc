import { useRoute } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { Alert } from '@/ui/alerts/Alert';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { TextButton } from '@/ui/buttons/TextButton';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { Text } from '@/ui/typography/Text';
import { Footer } from '../legal/Footer';
import { SocialButtons } from '../social/SocialButtons';
import { useOauth } from '../social/useOauth';
import { useFocusEffect } from '../useFocusEffect';
import { useTrackLogin } from '../useTrackLogin';
import { SignInForm } from './SignInForm';
import { useGoOn } from './useGoOn';

const text = translate('screens.login');

/** A screen of its own, and what the account tab shows while nobody is signed in. */
export function SignIn() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const isInAccountTab = useRoute().name === SCREENS.MY_ACCOUNT;
  const { params } = useMainStackRoute<'SignIn'>();
  const { isSignedIn, isLoading, errors: userErrors, thirdPartyAuth } = useAppSelector(({ users }) => users);
  const trackLogin = useTrackLogin('SignIn');
  const oauth = useOauth(actions.users.oauthConnect(false));
  const { submitted, thirdPartyCalled, setSubmitted } = oauth;
  useGoOn(oauth);
  useFocusEffect({
    onDidFocus: () => {
      if (isSignedIn && !submitted) navigation.goBack();
    },
    onDidBlur: () => setSubmitted(),
  });

  // The customer got an account on a later screen and comes back through this one.
  if (isSignedIn && !submitted) return null;

  const errors = [
    ...(submitted === 'form' ? getAlertLines(userErrors) : []),
    ...(submitted && submitted !== 'form' ? thirdPartyAuth.errors : []),
    ...(thirdPartyCalled && oauth.error ? [oauth.error] : []),
  ];
  const hasError = errors.length > 0;
  const isConnecting = submitted === 'form' && !hasError;

  return (
    <ScreenLayout title={text(params?.context === 'booking_tunnel' ? '.titles.main' : '.title')}>
      {hasError ? <Alert type="error" content={errors} style={styles.alert} /> : null}
      <SignInForm
        email={params?.email}
        isLoading={isConnecting}
        isDisabled={isLoading && !isConnecting}
        onSubmit={(credentials) => {
          trackLogin('LogInAccountButtonClick');
          setSubmitted('form');
          dispatch(actions.users.signin(credentials));
        }}
      />
      <View style={styles.newcomers}>
        <Text>{`${text('.no_account_question')} `}</Text>
        <TextButton
          onPress={() => {
            trackLogin('CreateAccountButtonClick');
            navigation.navigate('SignupChoice', params);
          }}
        >
          {text('.create_account_alt')}
        </TextButton>
      </View>
      <Separator text={text('base.or')} style={styles.separator} />
      <SocialButtons authType="signin" oauth={oauth} hasError={hasError} trackLogin={trackLogin} />
      {isInAccountTab ? <Footer /> : null}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  alert: { marginBottom: 20 },
  newcomers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 20 },
  separator: { marginVertical: 20 },
});
