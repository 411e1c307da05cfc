import type { Picture } from './filePart';

/** A picture that the page holds under an address of its own. */
export const toFilePart = async ({ uri, type, name }: Picture) => {
  const picture = await fetch(uri);
  return new File([await picture.blob()], name, { type });
};
