/**
 * Adds a text to a generated file, unless the file has it (or its `mark`) already. Fails once Expo writes the file
 * in another way.
 */
export const insertAfter = (contents: string, place: RegExp, text: string, mark = text) => {
  if (contents.includes(mark)) return contents;
  if (!place.test(contents)) throw new Error(`No place was found in the native projects for:\n${text}`);
  return contents.replace(place, (found) => found + text);
};
