/*
 * Wraps its children in the providers for the store, queries, safe area, navigation and backdrop.
 * Importing the module already calls init, so the API address is set before anything inside can
 * render. The Backdrop comes after the children but within BackdropProvider, so that both have the
 * same provider.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { init } from '@/data/http/client';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { Backdrop } from '@/ui/modals/Backdrop';
import { BackdropProvider } from '@/ui/modals/BackdropProvider';

/** The page comes from a marketplace, which answers what the components ask. */
init(`${window.location.origin}/api/v1`, 'Gallery');

/**
 * Made once for the module, so all uses of AsInApp share one state.
 */
const store = createStore();

/** What the app gives to all its screens. */
export const AsInApp = ({ children }: { children: ReactNode }) => (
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
