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

/** True once the fonts have loaded or failed to load: screens can then be shown, if need be in the system font. */
export const useAppFonts = () => {
  const [areLoaded, error] = useFonts(Platform.OS === 'android' ? FACES_BY_ANDROID_NAME : FAMILIES);
  return areLoaded || error !== null;
};
