import { FONT_FACES } from './fonts';

const FONT_FACE_RULES = FONT_FACES.map(
  ({ family, weight, file }) =>
    `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}")}`,
);

/**
 * Lays texts out as phones do: no single word on the last line, no underlined space where a link wraps, and an
 * ellipsis where a text is too long for its field.
 */
const TEXT_RULES = [
  'body{text-wrap:pretty}',
  'span[role=link]{white-space:pre-line}',
  'input,select{text-overflow:ellipsis}',
];

/**
 * Browsers download a font when a text first uses it, and show a fallback font until then: the app has nothing to
 * wait for.
 */
const addFontStyles = () => {
  const sheet = document.createElement('style');
  sheet.textContent = [...FONT_FACE_RULES, ...TEXT_RULES].join('\n');
  document.head.append(sheet);
};

if (typeof document !== 'undefined') addFontStyles();

export const useAppFonts = () => true;
