import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { store as appStore, RootState } from '@/data/store/store';

type Store = typeof appStore;

const isBasketStarted = ({ basket }: RootState) => basket.address.zip_code !== undefined;

/** A view of the store that stops updating when the basket is reset. */
const createFreezableStore = (store: Store) => {
  let snapshot = store.getState();
  const isFrozen = () => isBasketStarted(snapshot) && !isBasketStarted(store.getState());
  const getState = () => {
    if (!isFrozen()) snapshot = store.getState();
    return snapshot;
  };
  return { isFrozen, store: { ...store, getState } };
};

/**
 * Submitting a booking resets the basket while its screen is still visible for a moment. The children
 * keep the state from before the reset, and get the current state when the screen is focused again.
 * In the children, `useStore()` returns this frozen copy: dispatch a thunk to read the app's current state.
 */
export function FreezeAfterSubmit({ children }: { children: ReactNode }) {
  const store = useStore() as Store;
  const [freezable, setFreezable] = useState(() => createFreezableStore(store));
  useFocusEffect(
    useCallback(
      () => setFreezable((current) => (current.isFrozen() ? createFreezableStore(store) : current)),
      [store],
    ),
  );
  return <Provider store={freezable.store}>{children}</Provider>;
}
