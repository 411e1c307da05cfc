/**
 * Inserts text into a generated file, unless the file already contains it (or `mark`). Throws if the place is not
 * found, which can happen after an update of Expo.
 */
export const insertAfter = (contents: string, place: RegExp, text: string, mark = text) => {
  if (contents.includes(mark)) return contents;
  if (!place.test(contents)) throw new Error(`No place was found in the native projects for:\n${text}`);
  return contents.replace(place, (found) => found + text);
};
