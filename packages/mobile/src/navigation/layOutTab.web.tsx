import type { CSSProperties, ReactElement } from 'react';
import { layOutScreen } from './layOutScreen';
import { useIsInSight } from './useIsInSight';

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

const TabFrame = ({ children }: Tab) => <div style={useIsInSight() ? shown : hidden}>{children}</div>;

/** The frame of each tab. Those behind stay in the page, where the Tab key would else find them. */
export const layOutTab = ({ children }: Tab) => <TabFrame>{layOutScreen({ children })}</TabFrame>;
