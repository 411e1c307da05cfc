const NUMBER = '(?:0|[1-9]\\d*)';
const LABEL = `(?:${NUMBER}|\\d*[a-zA-Z-][\\da-zA-Z-]*)`;
const VERSION = new RegExp(
  `^(${NUMBER}(?:\\.${NUMBER}){2})(?:-(${LABEL}(?:\\.${LABEL})*))?(?:\\+[\\da-zA-Z-]+(?:\\.[\\da-zA-Z-]+)*)?$`,
);
/** Comes after every label: a version follows its own previews. */
const RELEASED = '~';

type Part = number | string;

/** What counts of a semantic version, or nothing if it is none. */
const readParts = (version: string): Part[] | undefined => {
  const [, numbers, labels = RELEASED] = VERSION.exec(version) ?? [];
  if (!numbers) return undefined;
  return `${numbers}.${labels}`.split('.').map((part) => (/^\d+$/.test(part) ? Number(part) : part));
};

const isLower = (part: Part | undefined, other: Part) => {
  if (part === undefined) return true;
  return typeof part === typeof other ? part < other : typeof part === 'number';
};

/** By the rules of Semantic Versioning. What is not such a version is neither older nor newer. */
export const isOlderVersion = (version: string, other: string) => {
  const parts = readParts(version);
  const otherParts = readParts(other);
  if (!parts || !otherParts) return false;
  for (const [index, part] of otherParts.entries())
    if (part !== parts[index]) return isLower(parts[index], part);
  return false;
};
