import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';

/** The first screen needs a moment to draw itself. */
const DELAY_MS = 500;

export const useHideSplashScreen = () => {
  useEffect(() => {
    setTimeout(() => SplashScreen.hide(), DELAY_MS);
  }, []);
};
