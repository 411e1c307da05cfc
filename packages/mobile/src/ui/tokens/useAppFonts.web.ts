import { FONT_FACES } from './fonts';

const FONT_FACE_RULES = FONT_FACES.map(
  ({ family, weight, file }) =>
    `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}")}`,
);

/**
 * As on phones, no word stands alone on the last line, a link that goes on there has no underlined end on the first,
 * and a field shows that its text is longer than itself.
 */
const TEXT_RULES = [
  'body{text-wrap:pretty}',
  'span[role=link]{white-space:pre-line}',
  'input,select{text-overflow:ellipsis}',
];

/**
 * A browser fetches a declared face when a text first needs it, and shows the text in another face until then:
 * there is nothing to wait for.
 */
const declareTypography = () => {
  const sheet = document.createElement('style');
  sheet.textContent = [...FONT_FACE_RULES, ...TEXT_RULES].join('\n');
  document.head.append(sheet);
};

if (typeof document !== 'undefined') declareTypography();

export const useAppFonts = () => true;
