import { useFonts } from 'expo-font';
import { Platform } from 'react-native';
import { FONT_FACES } from './fonts';

const FACES_BY_ANDROID_NAME = Object.fromEntries(
  FONT_FACES.map(({ androidName, file }) => [androidName, file]),
);

const FAMILIES = [...new Set(FONT_FACES.map(({ family }) => family))].map((fontFamily) => ({
  fontFamily,
  fontDefinitions: FONT_FACES.filter(({ family }) => family === fontFamily).map(({ file, weight }) => ({
    path: file,
    weight,
  })),
}));

/** Whether screens can be shown. Fonts that fail to load leave the system's own face: no reason to stay shut. */
export const useAppFonts = () => {
  const [areLoaded, error] = useFonts(Platform.OS === 'android' ? FACES_BY_ANDROID_NAME : FAMILIES);
  return areLoaded || error !== null;
};
