import type { ReactElement } from 'react';

/** The frame of each tab. Phones keep people away from the tabs that are not in front. */
export const layOutTab = ({ children }: { children: ReactElement }) => children;
