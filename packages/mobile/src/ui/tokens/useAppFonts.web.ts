import { FONT_FILES } from './fontFiles';
import { FONTS } from './fonts';

const FONT_FACE_RULES = Object.values(FONTS).flatMap(({ name, faces }) =>
  Object.values(faces).map(
    ({ weight, androidName }) =>
      `@font-face{font-family:"${name}";font-weight:${weight};font-display:swap;src:url("${FONT_FILES[androidName]}")}`,
  ),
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
