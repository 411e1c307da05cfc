import type { CSSProperties } from 'react';
import { INPUT_HEIGHT } from './inputMetrics';

/** For a control of the browser that covers an `Input`. The `Input` shows the value, in the same style as on phones. */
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
