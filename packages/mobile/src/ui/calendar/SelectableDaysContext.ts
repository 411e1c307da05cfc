import { createContext } from 'react';

/** The first and the last day that can be chosen, as "YYYY-MM-DD". */
export const SelectableDaysContext = createContext({ first: '', last: '' });
