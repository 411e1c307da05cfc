import type { CSSProperties } from 'react';
import { INPUT_HEIGHT } from './inputMetrics';

/** The browser's own control lies unseen over the field, which shows the value as phones do. */
export const invisibleControlStyle: CSSProperties = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: '100%',
  height: INPUT_HEIGHT,
  margin: 0,
  padding: 0,
  border: 0,
  opacity: 0,
  cursor: 'pointer',
};
