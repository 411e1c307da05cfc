import { Platform, type TextStyle } from 'react-native';

type Face = { weight: TextStyle['fontWeight']; androidName: string };

/** Android finds a face by the name of its file, the other systems by family and weight. */
export const FONTS = {
  Capriola: {
    name: 'Capriola',
    faces: { regular: { weight: '400', androidName: 'Capriola-Regular' } },
  },
  JosefinSans: {
    name: 'Josefin Sans',
    faces: {
      light: { weight: '300', androidName: 'JosefinSans-Light' },
      regular: { weight: '400', androidName: 'JosefinSans-Regular' },
      medium: { weight: '500', androidName: 'JosefinSans-SemiBold' },
      bold: { weight: '700', androidName: 'JosefinSans-Bold' },
    },
  },
  WorkSans: {
    name: 'Work Sans',
    faces: {
      regular: { weight: '400', androidName: 'WorkSans-Regular' },
      medium: { weight: '500', androidName: 'WorkSans-Medium' },
      semiBold: { weight: '600', androidName: 'WorkSans-SemiBold' },
      bold: { weight: '700', androidName: 'WorkSans-Bold' },
      extraBold: { weight: '800', androidName: 'WorkSans-ExtraBold' },
      black: { weight: '900', androidName: 'WorkSans-Black' },
    },
  },
  Mikela: {
    name: 'Mikela',
    faces: { bold: { weight: '700', androidName: 'Mikela-Bold' } },
  },
} as const satisfies Record<string, { name: string; faces: Record<string, Face> }>;

export type FontFamily = keyof typeof FONTS;
/** The weights of the face that all interface text is set in. */
export type FontWeight = keyof typeof FONTS.WorkSans.faces;

type FontStyle = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/** A weight that the family lacks leaves one field open, and the system chooses. */
export const fontMaker = ({
  family,
  weight = 'regular',
}: {
  family: FontFamily;
  weight?: FontWeight | 'light';
}): FontStyle => {
  const { name, faces }: { name: string; faces: Partial<Record<string, Face>> } = FONTS[family];
  const face = faces[weight];
  return Platform.OS === 'android'
    ? { fontFamily: face?.androidName, fontWeight: '400' }
    : { fontFamily: name, fontWeight: face?.weight };
};
