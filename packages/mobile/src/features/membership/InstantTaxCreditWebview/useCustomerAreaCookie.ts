import { useCallback, useEffect, useState } from 'react';
import { unknownErrorText } from '@/core/http/errorTexts';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';

/** The cookie is not cached: a refetch would replace it, and the web view would reload the open page. */
export const useCustomerAreaCookie = () => {
  const dispatch = useAppDispatch();
  const [cookie, setCookie] = useState<string>();
  const [error, setError] = useState<unknown>();

  const fetchCookie = useCallback(async () => {
    setCookie(undefined);
    setError(undefined);
    try {
      const newCookie = await dispatch(actions.users.fetchSessionHash());
      if (newCookie) setCookie(newCookie);
      else setError(unknownErrorText());
    } catch (failure) {
      setError(failure);
    }
  }, [dispatch]);

  useEffect(() => {
    fetchCookie();
  }, [fetchCookie]);

  return { cookie, error, fail: setError, retry: fetchCookie };
};
