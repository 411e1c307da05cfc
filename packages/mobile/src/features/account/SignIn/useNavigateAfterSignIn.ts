import type { ProAccount } from '@tolvik/common/pros/types';
import { useEffect, useEffectEvent } from 'react';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getAllPrestationsInBasket } from '@/data/store/slices/basket/selectors/prestations';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { logSignInToUniverse } from '@/integrations/tracking/signIns';
import { goToNextScreen } from '@/navigation/goToNextScreen';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import type { Oauth } from '../social/useOauth';
import { offersPreviousPros } from './offersPreviousPros';

/** The pros of earlier sessions at the basket's address. Empty without an address, or if the request fails. */
const findPreviousPros = (): Thunk<Promise<ProAccount[]>, RootState> => async (dispatch, getState) => {
  const { universe, address, duration, weekly_recurrence } = getState().basket;
  if (!address.zip_code) return [];
  await dispatch(
    actions.proAccounts.fetchPreviousPros({
      universe,
      zipCode: address.zip_code,
      prestations: getAllPrestationsInBasket(getState()),
      weeklyRecurrence: weekly_recurrence ?? undefined,
      duration: duration ?? undefined,
    }),
  );
  return getState().proAccounts.previousPros.all;
};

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
