import { useRoute } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { AccountQuestion } from '../AccountQuestion';
import { FormErrors } from '../FormErrors';
import { Footer } from '../legal/Footer';
import { SocialButtons } from '../social/SocialButtons';
import { useOauth } from '../social/useOauth';
import { useSkipWhenSignedIn } from '../useSkipWhenSignedIn';
import { useTrackLogin } from '../useTrackLogin';
import { SignInForm } from './SignInForm';
import { useNavigateAfterSignIn } from './useNavigateAfterSignIn';

const t = translate('screens.login');

const styles = StyleSheet.create({ separator: { marginBottom: 20 } });

/** Opened as its own screen, and also shown in the account tab while the customer is signed out. */
export function SignIn() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const isInAccountTab = useRoute().name === 'MyAccount';
  const { params } = useMainStackRoute<'SignIn'>();
  const { isSignedIn, errors: serverErrors } = useAppSelector(({ users }) => users);
  const trackLogin = useTrackLogin('SignIn');
  const oauth = useOauth(actions.users.oauthConnect(false));
  const { submitted, setSubmitted } = oauth;
  useNavigateAfterSignIn(oauth);
  useSkipWhenSignedIn({ isPending: Boolean(submitted), cancel: setSubmitted });

  // The customer has signed in on another screen, and this one is about to close.
  if (isSignedIn && !submitted) return null;

  const errors = submitted === 'form' ? getAlertLines(serverErrors) : oauth.errors;

  return (
    <ScreenLayout title={t(params?.context === 'booking_tunnel' ? '.titles.main' : '.title')}>
      <FormErrors errors={errors} />
      <SignInForm
        email={params?.email}
        isLoading={submitted === 'form' && errors.length === 0}
        onSubmit={(credentials) => {
          trackLogin('LogInAccountButtonClick');
          setSubmitted('form');
          dispatch(actions.users.signin(credentials));
        }}
      />
      <AccountQuestion
        question={t('.no_account_question')}
        link={t('.create_account_alt')}
        onPress={() => {
          trackLogin('CreateAccountButtonClick');
          navigation.navigate('SignupChoice', params);
        }}
      />
      <Separator text={t('base.or')} style={styles.separator} />
      <SocialButtons authType="signin" oauth={oauth} trackLogin={trackLogin} />
      {isInAccountTab ? <Footer /> : null}
    </ScreenLayout>
  );
}
