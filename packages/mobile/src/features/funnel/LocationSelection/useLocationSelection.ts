import { useFocusEffect } from '@react-navigation/native';
import type { PostalAddress } from '@tolvik/common/address';
import { validateAddress } from '@tolvik/common/validators/checks';
import { useCallback, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { chooseAddress } from './chooseAddress';
import { openFirstStep } from './openFirstStep';
import { type Outcome, searchNearby } from './searchNearby';

/** The address on screen, and the search for pros around it. */
export const useLocationSelection = ({ onUnserved }: { onUnserved: () => void }) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { universe, address: basketAddress } = useAppSelector(({ basket }) => basket);
  const hasCatalogue = useAppSelector(({ universes }) => universes.isLoaded);
  const { availability, previousPros } = useAppSelector(({ proAccounts }) => proAccounts);

  const [address, setAddress] = useState<PostalAddress>(basketAddress);
  const [outcome, setOutcome] = useState<Outcome>();
  const [isSearching, setIsSearching] = useState(false);
  const newestSearch = useRef<symbol>(undefined);

  const forgetSearch = useCallback(() => {
    newestSearch.current = undefined;
    setIsSearching(false);
  }, []);
  // Whoever leaves meanwhile is not called away from where they went.
  useFocusEffect(useCallback(() => forgetSearch, [forgetSearch]));

  const submit = async (previousAddress?: PostalAddress) => {
    const chosen = previousAddress && validateAddress(previousAddress) ? previousAddress : address;
    if (!chosen.zip_code) return;
    const search = Symbol();
    newestSearch.current = search;
    setOutcome(undefined);
    setIsSearching(true);
    setAddress(chosen);
    dispatch(chooseAddress(chosen));

    const found = await dispatch(searchNearby());
    if (newestSearch.current !== search) return;
    setOutcome(found);
    setIsSearching(false);
    if (found === 'unserved') onUnserved();
    else if (found !== 'failed') openFirstStep(navigation, { universe, ...found });
  };

  return {
    address,
    /** What was asked about another address has no say any more. */
    edit: useCallback(
      (edited: PostalAddress) => {
        forgetSearch();
        setAddress(edited);
      },
      [forgetSearch],
    ),
    submit,
    isSearching,
    canSubmit: hasCatalogue && !isSearching && validateAddress(address),
    errors:
      outcome === 'failed' ? [previousPros, availability].flatMap(({ errors }) => getAlertLines(errors)) : [],
  };
};
