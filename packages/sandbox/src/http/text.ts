import type { Language } from '@tolvik/common/country';

/** A text of the marketplace. The answer holds the one that the request asks for. */
export type Text = Record<Language, string>;

/** A record whose texts are still there in every language. */
export type Multilingual<T> = T extends string
  ? string extends T
    ? T | Text
    : T
  : T extends (infer Item)[]
    ? Multilingual<Item>[]
    : T extends object
      ? { [Key in keyof T]: Multilingual<T[Key]> }
      : T;

export const text = (fr: string, en: string): Text => ({ fr, en });

/** The address of something that the sandbox itself serves. The answer holds it with the host that was asked. */
export const sandboxUrl = (path: string) => `sandbox:${path}`;

const isText = (value: unknown): value is Text =>
  typeof value === 'object' &&
  value !== null &&
  Object.keys(value).length === 2 &&
  'fr' in value &&
  'en' in value;

export const writeJson = (body: unknown, language: Language, origin: string) =>
  JSON.stringify(body, (_key, value) => {
    if (isText(value)) return value[language];
    return typeof value === 'string' && value.startsWith('sandbox:/') ? origin + value.slice(8) : value;
  });
