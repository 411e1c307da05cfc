import { Capriola_400Regular } from '@expo-google-fonts/capriola/400Regular';
import { Fredoka_700Bold } from '@expo-google-fonts/fredoka/700Bold';
import { JosefinSans_300Light } from '@expo-google-fonts/josefin-sans/300Light';
import { JosefinSans_400Regular } from '@expo-google-fonts/josefin-sans/400Regular';
import { JosefinSans_600SemiBold } from '@expo-google-fonts/josefin-sans/600SemiBold';
import { JosefinSans_700Bold } from '@expo-google-fonts/josefin-sans/700Bold';
import { WorkSans_400Regular } from '@expo-google-fonts/work-sans/400Regular';
import { WorkSans_500Medium } from '@expo-google-fonts/work-sans/500Medium';
import { WorkSans_600SemiBold } from '@expo-google-fonts/work-sans/600SemiBold';
import { WorkSans_700Bold } from '@expo-google-fonts/work-sans/700Bold';
import { WorkSans_800ExtraBold } from '@expo-google-fonts/work-sans/800ExtraBold';
import { WorkSans_900Black } from '@expo-google-fonts/work-sans/900Black';
import { Platform, type TextStyle } from 'react-native';

/** Android finds a font by `androidName`, iOS and browsers by family and weight. */
type Face = { weight: NonNullable<TextStyle['fontWeight']>; androidName: string; file: number };
type Family = { name: string; faces: Partial<Record<string, Face>> };

const FONTS = {
  Capriola: {
    name: 'Capriola',
    faces: { regular: { weight: '400', androidName: 'Capriola-Regular', file: Capriola_400Regular } },
  },
  JosefinSans: {
    name: 'Josefin Sans',
    faces: {
      light: { weight: '300', androidName: 'JosefinSans-Light', file: JosefinSans_300Light },
      regular: { weight: '400', androidName: 'JosefinSans-Regular', file: JosefinSans_400Regular },
      medium: { weight: '500', androidName: 'JosefinSans-SemiBold', file: JosefinSans_600SemiBold },
      bold: { weight: '700', androidName: 'JosefinSans-Bold', file: JosefinSans_700Bold },
    },
  },
  WorkSans: {
    name: 'Work Sans',
    faces: {
      regular: { weight: '400', androidName: 'WorkSans-Regular', file: WorkSans_400Regular },
      medium: { weight: '500', androidName: 'WorkSans-Medium', file: WorkSans_500Medium },
      semiBold: { weight: '600', androidName: 'WorkSans-SemiBold', file: WorkSans_600SemiBold },
      bold: { weight: '700', androidName: 'WorkSans-Bold', file: WorkSans_700Bold },
      extraBold: { weight: '800', androidName: 'WorkSans-ExtraBold', file: WorkSans_800ExtraBold },
      black: { weight: '900', androidName: 'WorkSans-Black', file: WorkSans_900Black },
    },
  },
  Mikela: {
    name: 'Mikela',
    // Fredoka replaces the brand's display font, whose licence does not allow us to share it.
    faces: { bold: { weight: '700', androidName: 'Mikela-Bold', file: Fredoka_700Bold } },
  },
} as const satisfies Record<string, Family>;

type FontFamily = keyof typeof FONTS;
/** The weights of Work Sans, the font of the interface. */
export type FontWeight = keyof typeof FONTS.WorkSans.faces;

type FontChoice = { family: FontFamily; weight?: FontWeight | 'light' };

/** For emojis, which `useAppFonts.web.ts` adds, and for texts until their font has loaded. */
const FALLBACK = Platform.OS === 'web' ? ', Emoji, sans-serif' : '';

/** Gives all digits the same width. The default 1 of Work Sans is so narrow that "31.13" looks like "3113". */
const TABULAR_DIGITS: TextStyle = { fontVariant: ['tabular-nums'] };

/** If the family lacks the weight, `fontFamily` (Android) or `fontWeight` is undefined and the system chooses. */
export const fontMaker = ({
  family,
  weight = 'regular',
}: FontChoice): Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'fontVariant'> => {
  const { name, faces }: Family = FONTS[family];
  const face = faces[weight];
  return {
    ...(Platform.OS === 'android'
      ? { fontFamily: face?.androidName, fontWeight: '400' }
      : { fontFamily: name + FALLBACK, fontWeight: face?.weight }),
    ...(family === 'WorkSans' && TABULAR_DIGITS),
  };
};

/** All fonts that are bundled with the app. */
export const FONT_FACES = Object.values<Family>(FONTS).flatMap(({ name, faces }) =>
  Object.values(faces)
    .filter((face) => face !== undefined)
    .map((face) => ({ ...face, family: name })),
);
