/** File names contain texts from the server. Replaces slashes and leading dots, which could point to another folder. */
export const toFileName = (name: string) =>
  name.replace(/[^\p{L}\p{M}\p{N} ._'’()-]/gu, '-').replace(/^\.+/, '');
