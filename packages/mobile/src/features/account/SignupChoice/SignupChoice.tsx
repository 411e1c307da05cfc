import { isChildcareRecurring } from '@tolvik/common/catalogue/basketContent';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { FormErrors } from '../FormErrors';
import { AlreadyRegistered } from '../Signup/AlreadyRegistered';
import { getHeaderTexts } from '../Signup/getHeaderTexts';
import { SocialButtons } from '../social/SocialButtons';
import { useOauth } from '../social/useOauth';
import { useTrackLogin } from '../useTrackLogin';
import { useNavigateAfterSignupChoice } from './useNavigateAfterSignupChoice';

const t = translate('screens.signup');

const styles = StyleSheet.create({ separator: { marginVertical: 20 } });

export function SignupChoice() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'SignupChoice'>();
  const basketContent = useAppSelector(({ basket }) => basket.basketContent);
  const isLoading = useAppSelector(({ users }) => users.isLoading);
  const trackLogin = useTrackLogin('SignupChoice');
  const oauth = useOauth(actions.users.oauthConnect(true));
  useNavigateAfterSignupChoice(oauth);

  const header = getHeaderTexts({
    isRecurringChildcare: isChildcareRecurring(basketContent),
    context: params?.context,
  });

  return (
    <ScreenLayout {...header}>
      <FormErrors errors={oauth.errors} />
      <SocialButtons authType="signup" oauth={oauth} trackLogin={trackLogin} />
      <Separator text={t('base.or')} style={styles.separator} />
      <Button
        size="lg"
        // A pending social login may still sign the customer in.
        isDisabled={isLoading}
        onPress={() => {
          trackLogin('EmailButtonClick');
          // Don't prefill the form from an earlier social login, which may belong to somebody else.
          dispatch(actions.users.forgetThirdPartyAuth());
          navigation.navigate('Signup', params);
        }}
      >
        {t('.email')}
      </Button>
      <AlreadyRegistered trackLogin={trackLogin} />
    </ScreenLayout>
  );
}
