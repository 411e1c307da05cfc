/*
 * Runs the requests that follow the choice of an address and reduces them to one outcome. The
 * universe, address and zone are read from the basket at the start, so the address must be stored
 * there first.
 */
import { isCleaningReference, isSportsCoachingReference } from '@tolvik/common/catalogue/universes';
import { prefetchCleaningPrestations } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';

export type Outcome = 'no_pros' | 'failed' | { hasPreviousPros: boolean };

/** Checks whether pros work near the address in the basket, and loads the customer's previous pros. */
export const searchNearby = (): Thunk<Promise<Outcome>, RootState> => async (dispatch, getState) => {
  const { basket, users } = getState();
  const { universe, address, zone } = basket;
  const { checkAvailability, fetchPreviousPros } = actions.proAccounts;
  if (isCleaningReference(universe)) prefetchCleaningPrestations({ universeReference: universe, zone });
  // Started before the availability check is awaited, so that both requests run side by side. It
  // is false when signed out.
  const previousPros =
    users.isSignedIn && dispatch(fetchPreviousPros({ universe, zipCode: address.zip_code ?? '' }));

  await dispatch(checkAvailability());
  const { isLoaded, available } = getState().proAccounts.availability;
  if (!isLoaded) return 'failed';
  // Coaches also work by video, wherever the customer lives.
  if (!available) return isSportsCoachingReference(universe) ? { hasPreviousPros: false } : 'no_pros';
  if (!previousPros) return { hasPreviousPros: false };

  await previousPros;
  // Read the state again: the values taken before the requests don't contain their results.
  const { isLoaded: arePreviousProsKnown, all } = getState().proAccounts.previousPros;
  return arePreviousProsKnown ? { hasPreviousPros: all.length > 0 } : 'failed';
};
