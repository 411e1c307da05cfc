import type { Language } from '@tolvik/common/country';

/** A text in each language. The response contains the one in the language of the request. */
export type Text = Record<Language, string>;

/** A record of the API whose texts are still `Text` objects. */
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

/** The URL of a path on this server. `writeJson` fills in the host of the request. */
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
