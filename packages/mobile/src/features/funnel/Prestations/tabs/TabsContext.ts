import { createContext, type RefObject } from 'react';
import { NOOP } from '@/core/config/noop';

type Tabs = {
  activeIndex?: number;
  /** Scrolls to the section of a tab. */
  onSectionChange: (index: number) => void;
  /** Kept in a ref, so that measuring causes no re-render. */
  tabHeadersHeight?: RefObject<number>;
  onSectionLayout: (index: number, top: number) => void;
};

export const TabsContext = createContext<Tabs>({ onSectionChange: NOOP, onSectionLayout: NOOP });
