import { useFonts } from 'expo-font';
import { Platform } from 'react-native';
import { FONT_FILES } from './fontFiles';
import { FONTS } from './fonts';

const FAMILIES = Object.values(FONTS).map(({ name, faces }) => ({
  fontFamily: name,
  fontDefinitions: Object.values(faces).map(({ weight, androidName }) => ({
    path: FONT_FILES[androidName],
    weight,
  })),
}));

/** Whether screens can be shown. Fonts that fail to load leave the system's own face: no reason to stay shut. */
export const useAppFonts = () => {
  const [areLoaded, error] = useFonts(Platform.OS === 'android' ? FONT_FILES : FAMILIES);
  return areLoaded || error !== null;
};
