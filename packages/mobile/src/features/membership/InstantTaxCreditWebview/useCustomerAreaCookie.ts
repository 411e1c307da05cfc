import { useCallback, useEffect, useState } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';

/** Each visit gets a cookie of its own: a page opened with an old one would load again in the middle. */
export const useCustomerAreaCookie = () => {
  const dispatch = useAppDispatch();
  const [cookie, setCookie] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  const ask = useCallback(async () => {
    setCookie(undefined);
    setHasFailed(false);
    const answer = await dispatch(actions.users.fetchSessionHash());
    setCookie(answer);
    setHasFailed(!answer);
  }, [dispatch]);

  useEffect(() => {
    ask();
  }, [ask]);

  const fail = useCallback(() => setHasFailed(true), []);

  return { cookie, hasFailed, fail, retry: ask };
};
