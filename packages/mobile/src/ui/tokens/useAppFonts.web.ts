import emojiFont from 'twemoji-colr-font/twemoji.woff2';
import { FONT_FACES } from './fonts';

const FONT_FACE_RULES = FONT_FACES.map(
  ({ family, weight, file }) =>
    `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}")}`,
);

/**
 * Some computers have no emoji font: they download ours. Limited to emojis, because such fonts also contain digits,
 * which would appear until the font of the text has loaded.
 */
const EMOJI_RULE = `@font-face {
  font-family: Emoji;
  src: local("Apple Color Emoji"), local("Segoe UI Emoji"), local("Noto Color Emoji"), url("${emojiFont}");
  unicode-range: U+200D, U+2300-27BF, U+2B00-2BFF, U+FE0F, U+1F000-1FAFF;
}`;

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
  sheet.textContent = [...FONT_FACE_RULES, EMOJI_RULE, ...TEXT_RULES].join('\n');
  document.head.append(sheet);
};

if (typeof document !== 'undefined') addFontStyles();

export const useAppFonts = () => true;
