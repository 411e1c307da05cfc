import { translate } from '@tolvik/common/texts/translate';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { AccountQuestion } from '../AccountQuestion';
import type { TrackLogin } from '../useTrackLogin';

const t = translate('screens.signup');

/** Link to the sign-in screen, on both sign-up screens. */
export function AlreadyRegistered({ trackLogin }: { trackLogin: TrackLogin }) {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'SignupChoice' | 'Signup'>();

  const signIn = () => {
    trackLogin('AlreadySubscribedButtonClick');
    navigation.navigate('SignIn', params, { pop: true });
  };
  return <AccountQuestion question={t('.login_question')} link={t('.login_link')} onPress={signIn} />;
}
