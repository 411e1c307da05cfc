/** A tag or a comment; else one character, which may be written out, such as "&eacute;". */
const PIECES = /(<!--.*?-->|<[/!?a-z](?:"[^"]*"|'[^']*'|[^'">])*>)|&#?\w+;|./gisu;

/**
 * The beginning of a text written in HTML, up to so many visible characters. Undefined if the text has no more than
 * that. Whoever draws it closes the tags that are still open.
 */
export const truncateHtml = (html: string, length: number) => {
  let seen = 0;
  for (const { 1: tag, index } of html.matchAll(PIECES)) {
    if (tag) continue;
    if (seen === length) return html.slice(0, index);
    seen += 1;
  }
  return undefined;
};
