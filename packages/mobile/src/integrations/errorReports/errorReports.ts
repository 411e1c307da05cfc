import type { StoreEnhancer } from '@reduxjs/toolkit';
import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

type ReportedPerson = { id?: string; email?: string; username: string };

const navigationTracing = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/** Reports of what went wrong on customers' phones. */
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
  /** Tells the reports which screen the customer is on. */
  followNavigation: (containerRef: object) => navigationTracing.registerNavigationContainer(containerRef),
  wrapRoot: <Props extends Record<string, unknown>>(Root: ComponentType<Props>) => Sentry.wrap(Root),
  /** Sends what `clean` leaves of the store's state with each report. Actions stay out: they may hold a password. */
  reportState: <State>(clean: (state: State | undefined) => object | null): StoreEnhancer =>
    Sentry.createReduxEnhancer({ stateTransformer: clean, actionTransformer: () => null }),
};
