import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/ui/layout/ErrorBoundary';
import { FailedScreen } from './FailedScreen';

/** The frame of each screen: when one can't be rendered, the others still work. */
export const wrapScreen = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary renderError={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
