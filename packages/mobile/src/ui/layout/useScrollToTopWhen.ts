import { createContext, use, useEffect } from 'react';
import { NOOP } from '@/data/config/noop';

export const ScrollToTopContext = createContext(NOOP);

/** Shows what has just come up at the top, such as the reason of a failure, to whoever has scrolled down. */
export const useScrollToTopWhen = (news: unknown) => {
  const scrollToTop = use(ScrollToTopContext);
  useEffect(() => {
    if (news) scrollToTop();
  }, [news, scrollToTop]);
};
