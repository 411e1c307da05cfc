import { useFocusEffect } from '@react-navigation/native';
import type { PostalAddress } from '@tolvik/common/address';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import { validateAddress } from '@tolvik/common/validators/checks';
import { useCallback, useState } from 'react';
import { createLatestRequest } from '@/core/http/latestRequest';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { type MainStackNavigation, useMainStackNavigation } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { removeUnavailablePros } from '../PreviousPros/previousProChoices';
import { chooseAddress } from './chooseAddress';
import { searchNearby } from './searchNearby';

type Start = { universe: UniverseReference; hasPreviousPros: boolean };

/** Childcare starts with the previous pros, the other universes with their services. */
const openFirstStep = (
  { navigate }: Pick<MainStackNavigation, 'navigate'>,
  { universe, hasPreviousPros }: Start,
) => {
  if (isCleaningReference(universe)) return navigate('CleaningPrestations');
  if (!isChildcareReference(universe)) return navigate('Categories', { universe });
  if (hasPreviousPros) return navigate('PreviousPros', { universe });
  navigate('ChildcareChildSelection');
};

/** Removes chosen pros who don't work near the new address. The other choices in the basket are kept. */
const keepNearbyPros = (): Thunk<void, RootState> => (dispatch, getState) => {
  const { basket, proAccounts } = getState();
  const { isLoaded, all } = proAccounts.previousPros;
  if (isLoaded)
    dispatch(
      actions.basket.setBasketAttributeValue('proChoices', removeUnavailablePros(basket.proChoices, all)),
    );
};

type Status = 'idle' | 'searching' | 'failed';

/** Searches for pros near an address, then opens the first step. Ignores the results of earlier searches. */
const useNearbySearch = ({ onNoPros }: { onNoPros: () => void }) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const universe = useAppSelector(({ basket }) => basket.universe);
  const { availability, previousPros } = useAppSelector(({ proAccounts }) => proAccounts);
  const [status, setStatus] = useState<Status>('idle');
  const [latestSearch] = useState(createLatestRequest);

  // Cancel the search when the screen loses focus: otherwise its result would open another screen.
  const reset = useCallback(() => {
    latestSearch.forget();
    setStatus('idle');
  }, [latestSearch]);
  useFocusEffect(useCallback(() => reset, [reset]));

  const search = async (address: PostalAddress) => {
    const isLatest = latestSearch.begin();
    setStatus('searching');
    dispatch(chooseAddress(address));

    const outcome = await dispatch(searchNearby());
    if (!isLatest()) return;
    setStatus(outcome === 'failed' ? 'failed' : 'idle');
    if (outcome === 'failed') return;
    if (outcome === 'no_pros') return onNoPros();
    dispatch(keepNearbyPros());
    openFirstStep(navigation, { universe, ...outcome });
  };

  const errors =
    status === 'idle' ? [] : [previousPros, availability].flatMap((request) => getAlertLines(request.errors));
  // Allow a new try after the first failed request: the other one may take a minute to time out.
  const isSearching = status === 'searching' && errors.length === 0;

  /** Cancels the search when the address changes. An error on screen stays until the next search. */
  const cancel = () => {
    latestSearch.forget();
    if (isSearching) setStatus('idle');
  };
  return { isSearching, errors, search, cancel };
};

export const useLocationSelection = (onNoPros: () => void) => {
  const basketAddress = useAppSelector(({ basket }) => basket.address);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);
  const [address, setAddress] = useState<PostalAddress>(basketAddress);
  const { isSearching, errors, search, cancel } = useNearbySearch({ onNoPros });

  const edit = (edited: PostalAddress) => {
    cancel();
    setAddress(edited);
  };

  const submit = (previousAddress?: PostalAddress) => {
    const chosen = previousAddress && validateAddress(previousAddress) ? previousAddress : address;
    if (!chosen.zip_code) return;
    setAddress(chosen);
    search(chosen);
  };

  const canSubmit = hasCatalogue && !isSearching && validateAddress(address);
  return { address, edit, submit, canSubmit, isSearching, errors };
};
