/** Names are made of texts of the marketplace: one must not lead out of the folder that the file is kept in. */
export const toFileName = (name: string) =>
  name.replace(/[^\p{L}\p{M}\p{N} ._'’()-]/gu, '-').replace(/^\.+/, '');
