/**
 * Gives the URL of a rich text link, if any.
 */
export type RichTextLink = { url?: string };

export const linkResolver = (link: RichTextLink) => link.url;
