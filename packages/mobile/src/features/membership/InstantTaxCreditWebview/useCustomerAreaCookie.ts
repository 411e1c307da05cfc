import { useCallback, useEffect, useState } from 'react';
import { unknownErrorText } from '@/data/http/errorTexts';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';

/** Each visit gets a cookie of its own: a page opened with an old one would load again in the middle. */
export const useCustomerAreaCookie = () => {
  const dispatch = useAppDispatch();
  const [cookie, setCookie] = useState<string>();
  const [error, setError] = useState<unknown>();

  const ask = useCallback(async () => {
    setCookie(undefined);
    setError(undefined);
    try {
      const answer = await dispatch(actions.users.fetchSessionHash());
      if (answer) setCookie(answer);
      else setError(unknownErrorText());
    } catch (failure) {
      setError(failure);
    }
  }, [dispatch]);

  useEffect(() => {
    ask();
  }, [ask]);

  return { cookie, error, fail: setError, retry: ask };
};
