import { useLayoutEffect, useState } from 'react';
import { isIOS } from '@/data/config/device';

/** How long a window of iOS slides away. */
const SLIDE_MS = 500;

let closedAt = Number.NEGATIVE_INFINITY;

/** iOS opens no window while another one slides away: a dialog that follows another waits for its turn. */
export const useWindowTurn = (isOpen: boolean) => {
  const [isDue, setIsDue] = useState(!isIOS());
  useLayoutEffect(() => {
    if (!isIOS() || !isOpen) return;
    const wait = closedAt + SLIDE_MS - performance.now();
    const timer = wait > 0 ? setTimeout(() => setIsDue(true), wait) : undefined;
    if (!timer) setIsDue(true);
    return () => {
      clearTimeout(timer);
      setIsDue(false);
      closedAt = performance.now();
    };
  }, [isOpen]);
  return isOpen && isDue;
};
