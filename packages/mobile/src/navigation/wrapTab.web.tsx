import type { CSSProperties, ReactElement } from 'react';
import { useIsScreenVisible } from './useIsScreenVisible';
import { wrapScreen } from './wrapScreen';

type Tab = { children: ReactElement };

const shown: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  // Stays until the next tab has slid in.
  transition: 'visibility 0.3s',
};
const hidden: CSSProperties = { ...shown, visibility: 'hidden' };

const TabFrame = ({ children }: Tab) => <div style={useIsScreenVisible() ? shown : hidden}>{children}</div>;

/** The frame of each tab. Those behind stay in the page, where the Tab key would else find them. */
export const wrapTab = ({ children }: Tab) => <TabFrame>{wrapScreen({ children })}</TabFrame>;
