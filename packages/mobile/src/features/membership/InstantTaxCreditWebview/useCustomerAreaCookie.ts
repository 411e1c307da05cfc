import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { unknownErrorText } from '@/core/http/errorTexts';
import { actions } from '@/data/store/actions';
import { routesSelector } from '@/data/store/slices/config';
import { type RootState, useAppDispatch } from '@/data/store/store';

/** The cookie is not cached: a refetch would replace it, and the web view would reload the open page. */
export const useCustomerAreaCookie = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [cookie, setCookie] = useState<string>();
  const [error, setError] = useState<unknown>();

  const fetchCookie = useCallback(async () => {
    const hasAddress = () => Boolean(routesSelector(store.getState())?.customer_area);
    setCookie(undefined);
    setError(undefined);
    try {
      const newCookie = await dispatch(actions.users.fetchSessionHash());
      if (!hasAddress()) await dispatch(actions.config.fetch());
      if (newCookie && hasAddress()) setCookie(newCookie);
      else setError(unknownErrorText());
    } catch (failure) {
      setError(failure);
    }
  }, [dispatch, store]);

  useEffect(() => {
    fetchCookie();
  }, [fetchCookie]);

  return { cookie, error, fail: setError, retry: fetchCookie };
};
