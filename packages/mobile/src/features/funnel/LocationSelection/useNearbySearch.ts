import { useFocusEffect } from '@react-navigation/native';
import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useState } from 'react';
import { createLatestRequest } from '@/data/http/latestRequest';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { chooseAddress } from './chooseAddress';
import { keepNearbyPros } from './keepNearbyPros';
import { openFirstStep } from './openFirstStep';
import { searchNearby } from './searchNearby';

type Status = 'idle' | 'searching' | 'failed';

/** Looks for pros around an address, then opens the first step. Only the newest search may lead the customer on. */
export const useNearbySearch = ({ onNoPros }: { onNoPros: () => void }) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const universe = useAppSelector(({ basket }) => basket.universe);
  const { availability, previousPros } = useAppSelector(({ proAccounts }) => proAccounts);
  const [status, setStatus] = useState<Status>('idle');
  const [searches] = useState(createLatestRequest);

  // Whoever leaves meanwhile is not called away from where they went.
  const leave = useCallback(() => {
    searches.forget();
    setStatus('idle');
  }, [searches]);
  useFocusEffect(useCallback(() => leave, [leave]));

  const search = async (address: PostalAddress) => {
    const isLatest = searches.begin();
    setStatus('searching');
    dispatch(chooseAddress(address));

    const outcome = await dispatch(searchNearby());
    if (!isLatest()) return;
    setStatus(outcome === 'failed' ? 'failed' : 'idle');
    if (outcome === 'failed') return;
    if (outcome === 'unserved') return onNoPros();
    dispatch(keepNearbyPros());
    openFirstStep(navigation, { universe, ...outcome });
  };

  const errors =
    status === 'idle' ? [] : [previousPros, availability].flatMap((request) => getAlertLines(request.errors));
  // One failed request is enough to try again: the other may take a minute to time out.
  const isSearching = status === 'searching' && errors.length === 0;

  /** For another address. An error that is on screen stays until the next search. */
  const stop = () => {
    searches.forget();
    if (isSearching) setStatus('idle');
  };
  return { isSearching, errors, search, stop };
};
