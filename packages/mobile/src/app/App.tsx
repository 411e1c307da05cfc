import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { LogBox, StatusBar } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { buildConfig } from '@/core/config/buildConfig';
import { queryClient } from '@/data/queries/queryClient';
import { store } from '@/data/store/store';
import { startErrorReports } from '@/integrations/errorReports/errorReporter';
import { errorReports } from '@/integrations/errorReports/errorReports';
import { PaymentProvider } from '@/integrations/payment/payment';
import { watchUpdates } from '@/integrations/updates/watchUpdates';
import { navigationRef } from '@/navigation/navigationRef';
import { useAppFonts } from '@/ui/tokens/useAppFonts';
import { useInitServices } from './launch/useInitServices';
import { FocusManager } from './providers/FocusManager';
import { GestureRoot } from './providers/GestureRoot';
import { Shell } from './Shell';

// Development builds have no API keys for the outside services.
LogBox.ignoreLogs(['Invalid API key', 'missing API key']);
startErrorReports();

/** After a restart, the app opens the home tab: customers who are already there lose nothing. */
const canRestart = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'Home';

function App() {
  const deviceId = useInitServices();
  const areFontsReady = useAppFonts();

  useEffect(() => watchUpdates(canRestart), []);

  return (
    <GestureRoot>
      <StatusBar barStyle="dark-content" />
      <QueryClientProvider client={queryClient}>
        <FocusManager>
          <SafeAreaProviderCompat>
            <PaymentProvider
              publishableKey={buildConfig.STRIPE_PUBLISHABLE_KEY}
              merchantIdentifier={buildConfig.APPLE_MERCHANT_ID}
            >
              <StoreProvider store={store}>
                {deviceId && areFontsReady ? <Shell deviceId={deviceId} /> : null}
              </StoreProvider>
            </PaymentProvider>
          </SafeAreaProviderCompat>
        </FocusManager>
      </QueryClientProvider>
    </GestureRoot>
  );
}

/** Wrapped, so that errors anywhere in the component tree are reported. */
export const Root = errorReports.wrapRoot(App);
