import { useEffect, useEffectEvent } from 'react';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { logSignInToUniverse } from '@/integrations/tracking/signIns';
import { goToNextScreen } from '@/navigation/goToNextScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import type { Oauth } from '../social/useOauth';
import { findPreviousPros } from './findPreviousPros';
import { offersPreviousPros } from './offersPreviousPros';

/** Opens the next screen after a sign-in on this screen. */
export const useNavigateAfterSignIn = ({ submitted, setSubmitted }: Oauth) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const nextScreen = useMainStackRoute<'SignIn'>().params?.nextScreen;
  const basket = useAppSelector((state) => state.basket);
  const hasSignedIn = useAppSelector(({ users }) => users.isSignedIn) && Boolean(submitted);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);

  const goHome = () => {
    setSubmitted();
    logSignInToUniverse();
    goToNextScreen(navigation);
  };

  const goOn = useEffectEvent(async (hasLeft: () => boolean) => {
    const previousProsRequest = dispatch(findPreviousPros());
    if (!nextScreen) return goHome();

    const previousPros = await previousProsRequest;
    if (hasLeft()) return;
    setSubmitted();
    if (offersPreviousPros({ nextScreen, basket, previousPros }))
      navigation.replace('PreviousPros', { universe: basket.universe, nextScreen });
    else goToNextScreen(navigation, nextScreen);
  });

  useEffect(() => {
    if (!hasSignedIn || !hasCatalogue) return;
    let hasLeft = false;
    goOn(() => hasLeft);
    return () => {
      hasLeft = true;
    };
  }, [hasSignedIn, hasCatalogue]);
};
