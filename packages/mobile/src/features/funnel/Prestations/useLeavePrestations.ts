import { useStore } from 'react-redux';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import type { RootState } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';

/** The step after the prestations of all persons. */
export const getStepAfterPrestations = (state: RootState) => {
  if (getBasketMode(state) !== 'creation') return 'Summary';
  const { users, proAccounts } = state;
  return users.isSignedIn && proAccounts.previousPros.all.length > 0 ? 'PreviousPros' : 'AppointmentDay';
};

export const useLeavePrestations = () => {
  const navigation = useMainStackNavigation();
  const store = useStore<RootState>();
  return () => navigation.navigate(getStepAfterPrestations(store.getState()));
};
