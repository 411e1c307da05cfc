import { createContext } from 'react';

/** Whether something of the app stands between a screen and the lower edge of the phone. */
export const HasFooterContext = createContext(false);
