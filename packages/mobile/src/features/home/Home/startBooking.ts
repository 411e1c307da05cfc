/*
 * Decides whether a booking can start in a universe and prepares the store for it. The thunk works
 * from one snapshot of the state, checks for a closed universe before it looks in the catalogue,
 * and returns the outcome so that `useUniversePress` can navigate or open a notice.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { potentialsCreationSelector } from '@/data/store/slices/config';
import { getUniversesSelector } from '@/data/store/slices/universes';
import type { RootState } from '@/data/store/store';

type Outcome = 'started' | 'closed' | 'unknown';

/**
 * A missing config or a missing list counts as open.
 */
const isClosed = (state: RootState, universeRef: UniverseReference) =>
  potentialsCreationSelector(state)?.disabled_universes?.includes(universeRef) ?? false;

const isInCatalogue = (state: RootState, universeRef: UniverseReference) =>
  getUniversesSelector(state).some(({ reference }) => reference === universeRef);

/**
 * Both parts must hold: a basket in another mode or for another universe is reset.
 */
const isBeingCreated = (state: RootState, universeRef: UniverseReference) =>
  getBasketMode(state) === 'creation' && getCurrentUniverse(state)?.reference === universeRef;

/** Resets the basket for a booking in this universe, unless the customer has already begun one there. */
export const startBooking =
  (universeRef: UniverseReference): Thunk<Outcome, RootState> =>
  (dispatch, getState) => {
    const state = getState();
    if (isClosed(state, universeRef)) return 'closed';
    if (!isInCatalogue(state, universeRef)) return 'unknown';

    if (!isBeingCreated(state, universeRef)) dispatch(actions.basket.reset(universeRef));
    // Prices depend on the membership, which may have changed on another device.
    if (state.users.isSignedIn) dispatch(actions.users.fetchCustomer());
    // Returned without waiting for the customer fetch, so the caller can navigate at once.
    return 'started';
  };
