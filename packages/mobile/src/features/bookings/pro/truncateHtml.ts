/** Matches a tag or a comment (the first group), or else one character or one entity, such as "&eacute;". */
const TAG_OR_CHARACTER = /(<!--.*?-->|<[/!?a-z](?:"[^"]*"|'[^']*'|[^'">])*>)|&#?\w+;|./gisu;

/**
 * Truncates an HTML text after `length` visible characters. Returns undefined if the text is not longer. Tags may stay
 * open: the HTML renderer closes them.
 */
export const truncateHtml = (html: string, length: number) => {
  let visibleLength = 0;
  for (const { 1: tag, index } of html.matchAll(TAG_OR_CHARACTER)) {
    if (tag) continue;
    if (visibleLength === length) return html.slice(0, index);
    visibleLength += 1;
  }
  return undefined;
};
