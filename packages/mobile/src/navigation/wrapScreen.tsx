import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/ui/layout/ErrorBoundary';
import { FailedScreen } from './FailedScreen';

/** Catches the rendering errors of one screen, so that the others still work. */
export const wrapScreen = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary renderError={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
