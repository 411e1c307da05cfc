import { useEffect, useState } from 'react';

const DOUBLE_TAP_MS = 300;

/**
 * False at first: the second tap of an impatient finger lands where a dialog has just come up, and must not
 * answer it.
 */
export const useIsSettled = () => {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
};
