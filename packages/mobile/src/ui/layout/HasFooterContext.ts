import { createContext } from 'react';

/** Whether a footer or the basket is shown below a screen: the screen then ignores the safe area at the bottom. */
export const HasFooterContext = createContext(false);
