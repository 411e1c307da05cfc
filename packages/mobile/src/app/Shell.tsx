import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { followNavigation } from '@/integrations/errorReports/errorReporter';
import { ExperimentProvider } from '@/integrations/experiments/ExperimentProvider';
import { createExperimentClient } from '@/integrations/experiments/experiments';
import { createExposureTracker } from '@/integrations/tracking/productAnalytics';
import { navigationRef } from '@/navigation/navigationRef';
import { ErrorBoundary } from '@/ui/layout/ErrorBoundary';
import { Backdrop } from '@/ui/modals/Backdrop';
import { ToastContextProvider } from '@/ui/toasts/ToastContextProvider';
import { colors } from '@/ui/tokens/colors';
import { cs } from '@/ui/tokens/styles';
import { AppNavigator } from './navigators/AppNavigator';
import { VersionCheck } from './version/VersionCheck';

const experimentClient = createExperimentClient(
  buildConfig.AMPLITUDE_EXPERIMENT_DEPLOYMENT_KEY,
  createExposureTracker(),
);
const pollingInterval = Number(buildConfig.AMPLITUDE_EXPERIMENT_POLLING_INTERVAL_MS);

const navTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.background } };

/** The title of the browser tab. React Navigation's default would show the names of our routes. */
const getPageTitle = (options?: { title?: string }) =>
  options?.title ? `${options.title} – Tolvik` : 'Tolvik';

/** All screens, with the toasts, dialogs and backdrop above them. */
export function Shell({ deviceId }: { deviceId: string }) {
  return (
    <ExperimentProvider
      experimentClient={experimentClient}
      deviceId={deviceId}
      pollingInterval={pollingInterval}
    >
      <View role="main" style={cs.container}>
        <NavigationContainer
          ref={navigationRef}
          theme={navTheme}
          documentTitle={{ formatter: getPageTitle }}
          onReady={() => followNavigation(navigationRef)}
        >
          <ToastContextProvider>
            <AppNavigator />
          </ToastContextProvider>
        </NavigationContainer>
        <ErrorBoundary>
          <VersionCheck />
        </ErrorBoundary>
        <Backdrop />
      </View>
    </ExperimentProvider>
  );
}
