/*
 * Offers the ways to sign up: the social buttons, the email form, and an entry for customers who
 * already have an account. The `oauth` object ties the social path together: the buttons receive
 * it, and the hook watches its `submitted` value and the store to decide when and where to go on.
 * The email button bypasses this and opens the form directly.
 */
import { isChildcareRecurring } from '@tolvik/common/catalogue/basketContent';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { actions } from '@/data/store/actions';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { goToNextScreen } from '@/navigation/goToNextScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { FormErrors } from '../FormErrors';
import { AlreadyRegistered } from '../Signup/AlreadyRegistered';
import { getHeaderTexts } from '../Signup/getHeaderTexts';
import { SocialButtons } from '../social/SocialButtons';
import { type Oauth, useOauth } from '../social/useOauth';
import { useSkipWhenSignedIn } from '../useSkipWhenSignedIn';
import { useTrackLogin } from '../useTrackLogin';

const t = translate('screens.signup');

const styles = StyleSheet.create({ separator: { marginVertical: 20 } });

/** After a social login, opens the next screen if the customer has an account, and the sign-up form if not. */
const useNavigateAfterSignupChoice = ({ submitted, setSubmitted }: Oauth) => {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'SignupChoice'>();
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);
  // The social login went through and loading is over, yet nobody is signed in: there is no
  // account so far.
  const isNewcomer = useAppSelector(
    ({ users }) => users.thirdPartyAuth.authorized && !users.isLoading && !users.isSignedIn,
  );
  // Requires a login submitted here, so a session alone does not trigger the navigation.
  const hasSignedIn = isSignedIn && Boolean(submitted);
  useSkipWhenSignedIn({ isPending: Boolean(submitted), cancel: setSubmitted });

  // Reads the current `navigation` and `params` without making them dependencies, so a change in
  // them does not run the effect again.
  const goOn = useEffectEvent(() => {
    // Clearing the attempt turns `canGoOn` false, so that a later attempt can trigger the effect
    // again. `hasSignedIn` keeps its value from this render, so the branch below is not affected.
    setSubmitted();
    if (hasSignedIn) goToNextScreen(navigation, params?.nextScreen);
    else navigation.navigate('Signup', params);
  });

  // A signed-in customer waits until the catalogue is there; a newcomer goes to the form without
  // it.
  const canGoOn = hasSignedIn ? hasCatalogue : isNewcomer && Boolean(submitted);
  useEffect(() => {
    if (canGoOn) goOn();
  }, [canGoOn]);
};

export function SignupChoice() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'SignupChoice'>();
  const basketContent = useAppSelector(({ basket }) => basket.basketContent);
  const trackLogin = useTrackLogin('SignupChoice');
  const oauth = useOauth(actions.users.oauthConnect(true));
  useNavigateAfterSignupChoice(oauth);

  // `isAuthorized` is left out, so the title is the general, the childcare or the booking one, not
  // one of the social login titles.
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
        onPress={() => {
          trackLogin('EmailButtonClick');
          // Don't prefill the form from an earlier social login, which may belong to somebody else.
          dispatch(actions.users.forgetThirdPartyAuth());
          // Must come after the reset above, because `useSignup` reads the stored login once, on
          // its first render.
          navigation.navigate('Signup', params);
        }}
      >
        {t('.email')}
      </Button>
      <AlreadyRegistered trackLogin={trackLogin} />
    </ScreenLayout>
  );
}
