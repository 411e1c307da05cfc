import type { ReactNode } from 'react';

/** Browsers handle gestures themselves. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return children;
}
