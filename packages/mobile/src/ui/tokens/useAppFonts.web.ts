import { FONT_FACES } from './fonts';

const FONT_FACE_RULES = FONT_FACES.map(
  ({ family, weight, file }) =>
    `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}")}`,
);

/** No word stands alone on the last line, and a link that goes on there has no underlined end on the first. */
const LINE_BREAK_RULES = ['body{text-wrap:pretty}', 'span[role=link]{white-space:pre-line}'];

/**
 * A browser fetches a declared face when a text first needs it, and shows the text in another face until then:
 * there is nothing to wait for.
 */
const declareTypography = () => {
  const sheet = document.createElement('style');
  sheet.textContent = [...FONT_FACE_RULES, ...LINE_BREAK_RULES].join('\n');
  document.head.append(sheet);
};

if (typeof document !== 'undefined') declareTypography();

export const useAppFonts = () => true;
