import { startTransition, useEffect, useState } from 'react';

const STEP = 15;

/**
 * The number of rows of a long list to render. It grows in transitions, so that the first
 * rows appear at once and taps are not delayed.
 */
export const useRenderedRowCount = (total: number) => {
  const [count, setCount] = useState(STEP);
  useEffect(() => {
    if (count < total) startTransition(() => setCount(count + STEP));
  }, [count, total]);
  return count;
};
