import { startTransition, useEffect, useState } from 'react';

const STEP = 15;

/**
 * How many rows of a long list are drawn so far: its beginning shows at once, and no tap waits until the
 * rest is there.
 */
export const useRenderedRowCount = (total: number) => {
  const [count, setCount] = useState(STEP);
  useEffect(() => {
    if (count < total) startTransition(() => setCount(count + STEP));
  }, [count, total]);
  return count;
};
