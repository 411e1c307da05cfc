import { createContext } from 'react';

/** False during the first render of the scroll view around the caller. */
export const HasRenderedContext = createContext({ current: true });
