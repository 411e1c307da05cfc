import type { StoreEnhancer } from '@reduxjs/toolkit';
import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

type ReportedPerson = { id?: string; email?: string; username: string };

const navigationTracing = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/** Reports the errors and crashes of the app. */
export const errorReports = {
  start: (options: { dsn: string; environment: string; release: string }) =>
    Sentry.init({
      ...options,
      enabled: options.dsn !== '',
      sampleRate: 1,
      integrations: [navigationTracing],
    }),
  capture: (error: Error) => {
    Sentry.captureException(error);
  },
  setUser: (user: ReportedPerson | null) => Sentry.setUser(user),
  /** Adds the current screen to the reports. */
  followNavigation: (containerRef: object) => navigationTracing.registerNavigationContainer(containerRef),
  /** Adds what the customer has touched to the reports, without its text: that can be a message or a door code. */
  wrapRoot: <Props extends Record<string, unknown>>(Root: ComponentType<Props>) =>
    Sentry.wrap(Root, { touchEventBoundaryProps: { extractTextFromChildren: false } }),
  /** Adds the Redux state to each report, filtered by `clean`. Actions are left out: they can contain passwords. */
  reportState: <State>(clean: (state: State | undefined) => object | null): StoreEnhancer =>
    Sentry.createReduxEnhancer({ stateTransformer: clean, actionTransformer: () => null }),
};
