import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { queryClient } from '@/data/queries/queryClient';
import { store } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import { Backdrop } from '@/ui/modals/Backdrop';
import { BackdropProvider } from '@/ui/modals/BackdropProvider';
import { ToastContextProvider } from '@/ui/toasts/ToastContextProvider';
import { cs } from '@/ui/tokens/styles';
import { useAppFonts } from '@/ui/tokens/useAppFonts';
import { useDeviceId } from './launch/useDeviceId';
import { MainNavigator } from './navigators/MainNavigator';
import { navTheme } from './navTheme';
import { FocusManager } from './providers/FocusManager';

export function App() {
  const deviceId = useDeviceId();
  const areFontsReady = useAppFonts();

  return (
    <GestureHandlerRootView style={cs.container}>
      <QueryClientProvider client={queryClient}>
        <FocusManager>
          <SafeAreaProvider>
            <StoreProvider store={store}>
              {deviceId && areFontsReady ? (
                <BackdropProvider>
                  <View style={cs.container}>
                    <NavigationContainer ref={navigationRef} theme={navTheme}>
                      <ToastContextProvider>
                        <MainNavigator />
                      </ToastContextProvider>
                    </NavigationContainer>
                    <Backdrop />
                  </View>
                </BackdropProvider>
              ) : null}
            </StoreProvider>
          </SafeAreaProvider>
        </FocusManager>
      </QueryClientProvider>
    </GestureHandlerRootView>
  );
}
