import { FONT_FACES } from './fonts';

const FONT_FACE_RULES = FONT_FACES.map(
  ({ family, weight, file }) =>
    `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}")}`,
);

/**
 * A browser fetches a declared face when a text first needs it, and shows the text in another face until then:
 * there is nothing to wait for.
 */
const declareFontFaces = () => {
  const sheet = document.createElement('style');
  sheet.textContent = FONT_FACE_RULES.join('\n');
  document.head.append(sheet);
};

if (typeof document !== 'undefined') declareFontFaces();

export const useAppFonts = () => true;
