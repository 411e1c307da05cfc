import type { CSSProperties, ReactElement } from 'react';
import { useIsScreenVisible } from './useIsScreenVisible';
import { wrapScreen } from './wrapScreen';

type Tab = { children: ReactElement };

const shown: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  // Keeps the tab visible until the next one has slid in.
  transition: 'visibility 0.3s',
};
const hidden: CSSProperties = { ...shown, visibility: 'hidden' };

const TabFrame = ({ children }: Tab) => <div style={useIsScreenVisible() ? shown : hidden}>{children}</div>;

/** Hides inactive tabs. They stay in the page, where the Tab key could otherwise focus their buttons. */
export const wrapTab = ({ children }: Tab) => <TabFrame>{wrapScreen({ children })}</TabFrame>;
