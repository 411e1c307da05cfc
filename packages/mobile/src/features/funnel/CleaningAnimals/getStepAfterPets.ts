import { getMode } from '@/data/store/slices/basket/selectors/fields';
import { hasProProfileChoice } from '@/data/store/slices/basket/selectors/proChoices';
import type { RootState } from '@/data/store/store';
import { SCREENS } from '@/navigation/screens';

/** Who has come before is asked of new bookings only, and not of customers who came through the page of a pro. */
export const getStepAfterPets = (state: RootState) => {
  const { users, proAccounts } = state;
  const canAskForPreviousPros =
    getMode(state) === 'creation' &&
    users.isSignedIn &&
    proAccounts.previousPros.all.length > 0 &&
    !hasProProfileChoice(state);
  return canAskForPreviousPros ? SCREENS.PREVIOUS_PRO : SCREENS.APPOINTMENT_CLEANING_CALENDAR;
};
