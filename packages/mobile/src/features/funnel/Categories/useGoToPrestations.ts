/*
 * Returns the function that continues after the categories. It reads the store when called, lets
 * `getNextStep` decide, and then navigates or shows a notice. Massages take a longer way: the
 * gender dialog calls back with a choice, which may first lead to the rules of good conduct before
 * it is stored.
 */
import { removeCategoriesFromBasket } from '@tolvik/common/catalogue/basketContent';
import { SPORTS_COACHING_AT_HOME_CATEGORIES } from '@tolvik/common/catalogue/references';
import type { ProGender } from '@tolvik/common/pros/types';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import type { RootState } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getNextStep, needsGoodConductModal } from './nextStep';

const { setBasketAttributeValue } = actions.basket;

type Notices = { showCoachNotAvailable: () => void; showVisioAndAtHome: () => void };

/** Opens the prestations, or the dialog that has to come first. */
export const useGoToPrestations = ({ showCoachNotAvailable, showVisioAndAtHome }: Notices) => {
  const navigation = useMainStackNavigation();
  const store = useStore<RootState>();

  const goToPrestations = () => navigation.navigate('Prestations');

  // Stores the gender before navigating, so that the next screen already finds it in the basket.
  const confirmProGender = (proGender: ProGender) => {
    store.dispatch(setBasketAttributeValue('proGender', proGender));
    goToPrestations();
  };

  const handleProGenderSelect = (proGender: ProGender) => {
    // If the rules come first, the gender is only stored by `onConfirm`. Until then `proGender` in
    // the basket stays as it was.
    if (needsGoodConductModal(proGender, store.getState().basket.basketContent))
      navigation.navigate('GoodConductModal', { onConfirm: () => confirmProGender(proGender) });
    else confirmProGender(proGender);
  };

  return () => {
    const { basket, proAccounts } = store.getState();
    const step = getNextStep(basket, proAccounts.availability.available);

    if (step === 'prestations') goToPrestations();
    if (step === 'ask_gender') navigation.navigate('ProGenderModal', { onSelect: handleProGenderSelect });
    if (step === 'visio_and_at_home') showVisioAndAtHome();
    if (step === 'coach_not_available') {
      showCoachNotAvailable();
      // Takes the coaching at home out of the basket, so the same dialog doesn't come up again on
      // the next press. With one person at home and one by video, the one by video remains.
      const content = removeCategoriesFromBasket(SPORTS_COACHING_AT_HOME_CATEGORIES, basket.basketContent);
      store.dispatch(setBasketAttributeValue('basketContent', content));
    }
  };
};
