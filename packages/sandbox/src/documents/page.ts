import type { Language } from '@tolvik/common/country';
import { fileResponse } from '../http/files.ts';

export const escapeHtml = (value: string) =>
  value.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const STYLE = `body{margin:0 auto;max-width:640px;padding:24px;font:16px/1.5 system-ui,sans-serif;color:#14143c}
h1{font-size:26px;line-height:1.2}button,a.button{display:block;box-sizing:border-box;width:100%;margin:12px 0;padding:14px;
border:1px solid #14143c;border-radius:28px;background:#fff;color:#14143c;font:600 16px system-ui,sans-serif;text-align:center;text-decoration:none}
button.primary{background:#14143c;color:#fff}`;

/** `content` is HTML: escape all user input in it. */
export const htmlResponse = (language: Language, title: string, content: string, status = 200) =>
  fileResponse(
    'page.html',
    `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title><style>${STYLE}</style><h1>${escapeHtml(title)}</h1>${content}</html>`,
    status,
  );
