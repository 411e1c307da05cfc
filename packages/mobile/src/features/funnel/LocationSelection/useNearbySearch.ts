import { useFocusEffect } from '@react-navigation/native';
import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useState } from 'react';
import { createLatestRequest } from '@/core/http/latestRequest';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { chooseAddress } from './chooseAddress';
import { keepNearbyPros } from './keepNearbyPros';
import { openFirstStep } from './openFirstStep';
import { searchNearby } from './searchNearby';

type Status = 'idle' | 'searching' | 'failed';

/** Searches for pros near an address, then opens the first step. Ignores the results of earlier searches. */
export const useNearbySearch = ({ onNoPros }: { onNoPros: () => void }) => {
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
