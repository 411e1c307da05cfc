/*
 * Decides what the next button does, in two layers. The function next checks whether a dialog has
 * to come first, while goToNextStep skips these checks and acts on the basket mode. Both are
 * returned, so a dialog can continue without being opened again.
 */
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getBasketMode, getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useVariant } from '@/integrations/experiments/useVariant';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import { useMinPriceModal } from '../shared/minimumPrice/MinimumPriceModal';
import { SIGN_UP_TO_BOOK } from '../shared/signUpToBook';

const WITHOUT_PRO_SEARCH = 'cst-remove-search-pros-screen-cleaning';

/** Handles the next button: shows the dialogs that are still needed, then opens the next step. */
export const useNextStep = (confirmModification: () => void) => {
  const navigation = useMainStackNavigation();
  const mode = useAppSelector(getBasketMode);
  const universe = useAppSelector(getUniverseRef);
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const hasOtherTimes = useAppSelector(getAppointment).secondary.length > 0;
  const isProSearchShown = useVariant(WITHOUT_PRO_SEARCH).value !== 'treatment';
  const otherTimesModal = useModalObject();

  // The mode comes before the sign-in state: modifyAppointment asks for a confirmation and
  // modification returns to Recap. Only the remaining modes depend on the customer.
  const goToNextStep = () => {
    if (mode === 'modifyAppointment') confirmModification();
    else if (mode === 'modification') navigation.navigate('Recap');
    else if (isSignedIn) navigation.navigate('CustomerSelection');
    else if (isCleaningReference(universe) && isProSearchShown) navigation.navigate('SearchPros');
    else navigation.navigate('SignupChoice', SIGN_UP_TO_BOOK);
  };
  // Receives goToNextStep rather than next, which would run the checks again.
  const minimumPrice = useMinPriceModal(goToNextStep);

  // The minimum price is checked here only for modifyAppointment. After that, a basket with
  // secondary times, or in modification mode, goes straight on; any other opens the dialog about
  // more times.
  const next = () => {
    if (mode === 'modifyAppointment' && !minimumPrice.hasBasketReachedMinimumPrice) {
      minimumPrice.openMinPriceModal();
    } else if (hasOtherTimes || mode === 'modification') goToNextStep();
    else otherTimesModal.open();
  };
  return { next, goToNextStep, otherTimesModal, minimumPrice };
};
