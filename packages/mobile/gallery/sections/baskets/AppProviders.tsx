import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { init } from '@/core/http/client';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { Backdrop } from '@/ui/modals/Backdrop';
import { BackdropProvider } from '@/ui/modals/BackdropProvider';

/** The local marketplace serves the gallery, and answers the API requests of its components. */
init(`${window.location.origin}/api/v1`, 'Gallery');

const store = createStore();

/** The providers that the app wraps around its screens. */
export const AppProviders = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider>
        <NavigationContainer>
          <BackdropProvider>
            {children}
            <Backdrop />
          </BackdropProvider>
        </NavigationContainer>
      </SafeAreaProvider>
    </QueryClientProvider>
  </Provider>
);
