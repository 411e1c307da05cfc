import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { queryClient } from '@/data/queries/queryClient';
import { createStore } from '@/data/store/store';
import { Backdrop } from '@/ui/modals/Backdrop';
import { BackdropProvider } from '@/ui/modals/BackdropProvider';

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
