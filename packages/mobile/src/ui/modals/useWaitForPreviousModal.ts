import { useLayoutEffect, useState } from 'react';
import { isIOS } from '@/data/config/device';

/** The duration of the closing animation on iOS. */
const CLOSING_MS = 500;

let closedAt = Number.NEGATIVE_INFINITY;

/** On iOS, a modal can't open while another one is closing: returns `isOpen`, delayed until that one has closed. */
export const useWaitForPreviousModal = (isOpen: boolean) => {
  const [canOpen, setCanOpen] = useState(!isIOS());
  useLayoutEffect(() => {
    if (!isIOS() || !isOpen) return;
    const wait = closedAt + CLOSING_MS - performance.now();
    const timer = wait > 0 ? setTimeout(() => setCanOpen(true), wait) : undefined;
    if (!timer) setCanOpen(true);
    return () => {
      clearTimeout(timer);
      setCanOpen(false);
      closedAt = performance.now();
    };
  }, [isOpen]);
  return isOpen && canOpen;
};
