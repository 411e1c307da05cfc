/*
 * Moves the customer on once a social login has settled. It combines `submitted` from the `oauth`
 * object with the session in the store, and an effect navigates when the resulting `canGoOn` turns
 * true.
 */
import { useEffect, useEffectEvent } from 'react';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { goToNextScreen } from '@/navigation/goToNextScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import type { Oauth } from '../social/useOauth';
import { useSkipWhenSignedIn } from '../useSkipWhenSignedIn';

/** After a social login, opens the next screen if the customer has an account, and the sign-up form if not. */
export const useNavigateAfterSignupChoice = ({ submitted, setSubmitted }: Oauth) => {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'SignupChoice'>();
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);
  const isNewcomer = useAppSelector(
    ({ users }) => users.thirdPartyAuth.authorized && !users.isLoading && !users.isSignedIn,
  );
  const hasSignedIn = isSignedIn && Boolean(submitted);
  useSkipWhenSignedIn({ isPending: () => Boolean(submitted), cancel: setSubmitted });

  const goOn = useEffectEvent(() => {
    // Resets `canGoOn`, so a second attempt can fire the effect again; `hasSignedIn` still holds
    // the value of this render.
    setSubmitted();
    if (hasSignedIn) goToNextScreen(navigation, params?.nextScreen);
    else navigation.navigate('Signup', params);
  });

  // With an account, the catalogue must be there first; a newcomer needs only the submitted login.
  const canGoOn = hasSignedIn ? hasCatalogue : isNewcomer && Boolean(submitted);
  useEffect(() => {
    if (canGoOn) goOn();
  }, [canGoOn]);
};
