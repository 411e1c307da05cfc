/*
 * Opens one of three screens, depending on whether the customer is signed in and, if not, on the
 * service.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { MainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { SIGN_UP_TO_BOOK } from '../shared/signUpToBook';

type Customer = { isSignedIn: boolean; universe: UniverseReference; isProSearchShown: boolean };

/** Signed-out customers have to sign up before they can continue. */
export const openNextStep = (
  navigation: MainStackNavigation,
  { isSignedIn, universe, isProSearchShown }: Customer,
) => {
  // Being signed in decides first, so the other two fields matter only to signed-out customers.
  // They see the pro search for a cleaning if it is shown, otherwise the sign-up choice.
  if (isSignedIn) navigation.navigate(SCREENS.CUSTOMER_SELECTION);
  else if (isCleaningReference(universe) && isProSearchShown) navigation.navigate(SCREENS.SEARCH_PROS);
  else navigation.navigate(SCREENS.SIGNUP_CHOICE, SIGN_UP_TO_BOOK);
};
