import type { Picture } from './filePart';

/** Browsers need the content of the picture, not only its URL. */
export const toFilePart = async ({ uri, type, name }: Picture) => {
  const picture = await fetch(uri);
  return new File([await picture.blob()], name, { type });
};
