import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getBasketMode, getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useVariant } from '@/integrations/experiments/useVariant';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { useModalObject } from '@/ui/modals/useModalObject';
import { useBasketMinimum } from '../shared/minimumPrice/useBasketMinimum';
import { useMinPriceModal } from '../shared/minimumPrice/useMinPriceModal';
import { openNextStep } from './openNextStep';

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

  const goToNextStep = () => {
    if (mode === 'creation') openNextStep(navigation, { isSignedIn, universe, isProSearchShown });
    else if (mode === 'modifyAppointment') confirmModification();
    else if (mode === 'modification') navigation.navigate(SCREENS.RECAP);
  };
  const minimumPrice = useMinPriceModal({ ...useBasketMinimum(), onMinPriceAccepted: goToNextStep });

  const next = () => {
    if (mode === 'modifyAppointment' && !minimumPrice.hasBasketReachedMinimumPrice) {
      minimumPrice.openMinPriceModal();
    } else if (hasOtherTimes || mode === 'modification') goToNextStep();
    else otherTimesModal.open();
  };
  return { next, goToNextStep, otherTimesModal, minimumPrice };
};
