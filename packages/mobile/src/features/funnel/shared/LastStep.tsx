import type { ReactNode } from 'react';
import { useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { store as appStore, RootState } from '@/data/store/store';

type Store = typeof appStore;

const hasRequest = ({ basket }: RootState) => basket.address.zip_code !== undefined;

/** Once the request is gone from the basket, the store shows what it held until then. */
const keepRequest = (store: Store): Store => {
  let shown = store.getState();
  return {
    ...store,
    getState: () => {
      const current = store.getState();
      if (hasRequest(current) || !hasRequest(shown)) shown = current;
      return shown;
    },
  };
};

/**
 * What is sent empties the basket, while its screen can still be seen for a moment: it stays as it was, and begins
 * nothing new.
 */
export function LastStep({ children }: { children: ReactNode }) {
  const store = useStore() as Store;
  const [keepingStore] = useState(() => keepRequest(store));
  return <Provider store={keepingStore}>{children}</Provider>;
}
