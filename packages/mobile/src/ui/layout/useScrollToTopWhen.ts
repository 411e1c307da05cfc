import { createContext, use, useEffect } from 'react';
import { NOOP } from '@/core/config/noop';

export const ScrollToTopContext = createContext(NOOP);

/** Scrolls to the top each time `message` changes, unless it is falsy. `Alert` scrolls to errors itself. */
export const useScrollToTopWhen = (message: unknown) => {
  const scrollToTop = use(ScrollToTopContext);
  useEffect(() => {
    if (message) scrollToTop();
  }, [message, scrollToTop]);
};
