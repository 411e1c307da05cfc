import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';

/** Time for the first screen to render. */
const DELAY_MS = 500;

export const useHideSplashScreen = () => {
  useEffect(() => {
    setTimeout(() => SplashScreen.hide(), DELAY_MS);
  }, []);
};
