import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { store as appStore, RootState } from '@/data/store/store';

type Store = typeof appStore;

const hasRequest = ({ basket }: RootState) => basket.address.zip_code !== undefined;

/** The store, but once the request is gone from the basket it goes on showing what it held until then. */
const keepRequest = (store: Store) => {
  let shown = store.getState();
  const isOver = () => hasRequest(shown) && !hasRequest(store.getState());
  const getState = () => {
    if (!isOver()) shown = store.getState();
    return shown;
  };
  return { isOver, store: { ...store, getState } };
};

/**
 * What is sent empties the basket, while its screen can still be seen for a moment: it stays as it was, and begins
 * nothing new. Whoever returns to it later finds the basket as it is by then.
 */
export function FreezeAfterSubmit({ children }: { children: ReactNode }) {
  const store = useStore() as Store;
  const [request, setRequest] = useState(() => keepRequest(store));
  useFocusEffect(
    useCallback(() => setRequest((current) => (current.isOver() ? keepRequest(store) : current)), [store]),
  );
  return <Provider store={request.store}>{children}</Provider>;
}
