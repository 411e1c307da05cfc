import type { ReactNode } from 'react';

/** Browsers bring their own gestures. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return children;
}
