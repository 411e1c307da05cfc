/*
 * Counts from 0 to 8 with one timer at a time; each new count schedules the next.
 */
import { useEffect, useState } from 'react';
import { PROGRESSIVE_SHOW_ANIMATION_INTERVAL, PROGRESSIVE_SHOW_STEPS } from './searchSteps';

/** The number of steps of the search animation so far. */
export const useSearchSteps = () => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (count === PROGRESSIVE_SHOW_STEPS.length) return;
    // Index -1 at count 0 finds nothing, so the initial delay applies.
    const interval = PROGRESSIVE_SHOW_STEPS[count - 1]?.interval ?? PROGRESSIVE_SHOW_ANIMATION_INTERVAL;
    const timer = setTimeout(() => setCount(count + 1), interval);
    return () => clearTimeout(timer);
  }, [count]);
  return count;
};
