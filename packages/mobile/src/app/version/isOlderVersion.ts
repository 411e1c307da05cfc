const NUMBER = '(?:0|[1-9]\\d*)';
const LABEL = `(?:${NUMBER}|\\d*[a-zA-Z-][\\da-zA-Z-]*)`;
const VERSION = new RegExp(
  `^(${NUMBER}(?:\\.${NUMBER}){2})(?:-(${LABEL}(?:\\.${LABEL})*))?(?:\\+[\\da-zA-Z-]+(?:\\.[\\da-zA-Z-]+)*)?$`,
);
/** Sorts after every pre-release label, because a release is newer than its pre-releases. */
const RELEASED = '~';

type Part = number | string;

/** The parts of a semantic version that are compared, or `undefined` if the text is not a valid version. */
const readParts = (version: string): Part[] | undefined => {
  const [, numbers, labels = RELEASED] = VERSION.exec(version) ?? [];
  if (!numbers) return undefined;
  return `${numbers}.${labels}`.split('.').map((part) => (/^\d+$/.test(part) ? Number(part) : part));
};

const isLower = (part: Part | undefined, other: Part) => {
  if (part === undefined) return true;
  return typeof part === typeof other ? part < other : typeof part === 'number';
};

/** Compares by the rules of Semantic Versioning. False if either text is not a valid version. */
export const isOlderVersion = (version: string, other: string) => {
  const parts = readParts(version);
  const otherParts = readParts(other);
  if (!parts || !otherParts) return false;
  for (const [index, part] of otherParts.entries())
    if (part !== parts[index]) return isLower(parts[index], part);
  return false;
};
