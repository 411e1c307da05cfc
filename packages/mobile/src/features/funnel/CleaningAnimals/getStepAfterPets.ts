import { getMode } from '@/data/store/slices/basket/selectors/fields';
import { hasProProfileChoice } from '@/data/store/slices/basket/selectors/proChoices';
import type { RootState } from '@/data/store/store';
import { SCREENS } from '@/navigation/screens';

/** Previous pros are only offered for new bookings, and only if the customer has not chosen a pro on a profile page. */
export const getStepAfterPets = (state: RootState) => {
  const { users, proAccounts } = state;
  const canAskForPreviousPros =
    getMode(state) === 'creation' &&
    users.isSignedIn &&
    proAccounts.previousPros.all.length > 0 &&
    !hasProProfileChoice(state);
  return canAskForPreviousPros ? SCREENS.PREVIOUS_PRO : SCREENS.APPOINTMENT_CLEANING_CALENDAR;
};
