/*
 * Wraps HTML content in a complete page with inlined styles and returns it as a file response. The
 * style sheet is built once, when the module loads. Only the title is escaped here; the content
 * goes in unchanged, so callers apply escapeHtml to its variable parts first.
 */
import type { Language } from '@tolvik/common/country';
import { fileResponse } from '../http/files.ts';

/**
 * Uses numeric references: an ampersand has code 38 and becomes &#38;. A single pass over the text
 * keeps the ampersands of new references from being escaped again.
 */
export const escapeHtml = (value: string) =>
  value.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * Each name serves as both the folder and the end of the file name, so a new weight needs a font
 * file that follows this pattern.
 */
const FONT_FACES = Object.entries({ 400: '400Regular', 600: '600SemiBold', 900: '900Black' }).map(
  ([weight, name]) =>
    `@font-face{font-family:"Work Sans";font-weight:${weight};src:url(/fonts/${name}/WorkSans_${name}.ttf)}`,
);

/** The look of the app. A page has one main button, `class="main"`, and lists other choices below it. */
const STYLE = `${FONT_FACES.join('')}
body{box-sizing:border-box;min-height:100vh;margin:0 auto;max-width:640px;padding:40px 20px;color:#2f2f2f;
font:15px/1.5 "Work Sans",sans-serif;background:linear-gradient(150deg,#fdccb5,#ffe6f2 160px,#fff 320px) no-repeat}
h1{margin:0 0 20px;font-size:26px;font-weight:900;line-height:1.2}
[role=alert]{color:#e13f48}
button,a{display:block;box-sizing:border-box;width:100%;margin-top:20px;padding:0;border:0;background:none;color:inherit;
font:600 15px/1.5 "Work Sans",sans-serif;text-align:center;text-decoration:underline;cursor:pointer}
.main{margin-top:30px;padding:12px 20px;border-radius:100px;color:#fff;text-decoration:none;
background:linear-gradient(60deg,#eb8030,#ea663f,#ea663f,#f261a1)}`;

/** `content` is HTML: escape all user input in it. */
export const htmlResponse = (language: Language, title: string, content: string, status = 200) =>
  fileResponse(
    'page.html',
    `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title><style>${STYLE}</style><h1>${escapeHtml(title)}</h1>${content}</html>`,
    status,
  );
