import { createContext, type RefObject } from 'react';
import { NOOP } from '@/data/config/noop';

type Tabs = {
  activeIndex?: number;
  /** Scrolls to the section of a tab. */
  onSectionChange: (index: number) => void;
  /** What was measured stays out of the state: nothing is drawn again for it. */
  tabHeadersHeight?: RefObject<number>;
  onSectionLayout: (index: number, top: number) => void;
};

export const TabsContext = createContext<Tabs>({ onSectionChange: NOOP, onSectionLayout: NOOP });
