import { useFocusEffect } from '@react-navigation/native';
import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { chooseAddress } from './chooseAddress';
import { keepNearbyPros } from './keepNearbyPros';
import { openFirstStep } from './openFirstStep';
import { searchNearby } from './searchNearby';

type Status = 'idle' | 'searching' | 'failed';

/** Looks for pros around an address, then opens the first step. Only the newest search may lead the customer on. */
export const useNearbySearch = ({ onUnserved }: { onUnserved: () => void }) => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const universe = useAppSelector(({ basket }) => basket.universe);
  const { availability, previousPros } = useAppSelector(({ proAccounts }) => proAccounts);
  const [status, setStatus] = useState<Status>('idle');
  const newest = useRef<symbol>(undefined);

  const stop = useCallback(() => {
    newest.current = undefined;
    setStatus('idle');
  }, []);
  // Whoever leaves meanwhile is not called away from where they went.
  useFocusEffect(useCallback(() => stop, [stop]));

  const search = async (address: PostalAddress) => {
    const run = Symbol('search');
    newest.current = run;
    setStatus('searching');
    dispatch(chooseAddress(address));

    const outcome = await dispatch(searchNearby());
    if (newest.current !== run) return;
    setStatus(outcome === 'failed' ? 'failed' : 'idle');
    if (outcome === 'failed') return;
    if (outcome === 'unserved') return onUnserved();
    dispatch(keepNearbyPros());
    openFirstStep(navigation, { universe, ...outcome });
  };

  return {
    isSearching: status === 'searching',
    errors:
      status === 'failed' ? [previousPros, availability].flatMap(({ errors }) => getAlertLines(errors)) : [],
    search,
    stop,
  };
};
