import type { Language } from '../country';
import { elide } from './elide';
import type { TextKey, TextPrefix } from './TextKey';

export type TextTree = { [segment: string]: string | TextTree };
export type Translations = Record<Language, TextTree>;
export type Salutation = 'M.' | 'Mme';

export type TextOptions = {
  count?: number;
  salutation?: Salutation | (string & {}) | null;
  [placeholder: string]: unknown;
};

export type Translate<Prefix extends TextPrefix> = (key: TextKey<Prefix>, options?: TextOptions) => string;

type Notifier = (error: Error) => void;

type I18nConfig = {
  translations: Translations;
  locale?: string;
  defaultLocale?: Language;
  notifier?: Notifier;
  /** Values for placeholders that are the same everywhere, such as the support address. Callers need not pass them. */
  sharedValues?: Record<string, string>;
};

const SALUTATION_VARIANTS = new Map([
  ['M.', 'male'],
  ['Mme', 'female'],
]);
/** Includes a French "de" or "que" before the placeholder, which depends on the value, and a bold marker between them. */
const PLACEHOLDER = /((?<!\p{L})(?:de|que) (?:\*\*)?)?(\{\{(.*?)\}\}|%\{(.*?)\})/gu;

let loaded: Translations = { fr: {}, en: {} };
let language: Language = 'fr';
let fallback: Language = 'fr';
let configuredLocale = 'fr';
let notifier: Notifier | undefined;
let sharedDefaults: Record<string, string> = {};

const isTree = (value: unknown): value is TextTree => typeof value === 'object' && value !== null;

/** If both trees have the same key, `second` wins. */
export const mergeTrees = (first: TextTree, second: TextTree): TextTree => {
  const merged = { ...first };
  for (const [segment, value] of Object.entries(second)) {
    const previous = Object.hasOwn(merged, segment) ? merged[segment] : undefined;
    merged[segment] = isTree(previous) && isTree(value) ? mergeTrees(previous, value) : value;
  }
  return merged;
};

const report = (message: string) => {
  notifier?.(new Error(message));
  return message;
};

const find = (tree: TextTree, key: string) =>
  key
    .split('.')
    .reduce<string | TextTree | undefined>(
      (node, segment) => (isTree(node) && Object.hasOwn(node, segment) ? node[segment] : undefined),
      tree,
    );

const choosePlural = (tree: TextTree, count: number) => {
  if (count === 0 && Object.hasOwn(tree, 'zero')) return tree.zero;
  return count === 1 ? tree.one : tree.other;
};

const findText = (inLanguage: Language, key: string, count?: number) => {
  const found = find(loaded[inLanguage], key);
  const text = isTree(found) && typeof count === 'number' ? choosePlural(found, count) : found;
  return typeof text === 'string' ? text : undefined;
};

const interpolate = (text: string, options: TextOptions) => {
  const values: TextOptions = { ...sharedDefaults, ...options };
  return text.replace(PLACEHOLDER, (_, word = '', placeholder: string, braces?: string, percent?: string) => {
    const name = (braces ?? percent ?? '').trim();
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    const inserted =
      value === undefined
        ? report(`missing ${placeholder} value for ${configuredLocale} inside translation "${text}"`)
        : String(value ?? '');
    return elide(word, inserted) + inserted;
  });
};

const lookUp = (key: string, options: TextOptions) => {
  const text = findText(language, key, options.count) ?? findText(fallback, key, options.count);
  if (text === undefined) return report(`missing ${key} translation for ${configuredLocale}`);
  return interpolate(text, options);
};

/**
 * Returns a lookup function: keys that begin with "." are looked up below `prefix`, other keys from the root.
 * The language is read on each call, so the function can be created before the language is known.
 */
export const translate =
  <Prefix extends TextPrefix>(prefix: Prefix): Translate<Prefix> =>
  (key, options = {}) => {
    const variant = SALUTATION_VARIANTS.get(options.salutation ?? '');
    const fullKey = variant ? `${key}.${variant}` : key;
    return lookUp(fullKey.startsWith('.') ? prefix + fullKey : fullKey, options);
  };

/** For names that the types can't check, such as references from the server. Reports an unknown one as missing. */
export const translateUnchecked = (prefix: TextPrefix, name: string, options: TextOptions = {}) =>
  lookUp(`${prefix}.${name}`, options);

/** Call it once at launch. Uses the language of `locale` if it is supported, else `defaultLocale`. */
export const setI18nConfig = ({
  translations,
  locale = 'fr',
  defaultLocale = 'fr',
  notifier: onMissing,
  sharedValues = {},
}: I18nConfig) => {
  const deviceLanguage = /^[^-_]{2,3}/.exec(locale)?.[0];
  loaded = { fr: mergeTrees(loaded.fr, translations.fr), en: mergeTrees(loaded.en, translations.en) };
  language = deviceLanguage === 'en' || deviceLanguage === 'fr' ? deviceLanguage : defaultLocale;
  // This locale never falls back to French: a text without an English version is reported as missing.
  fallback = locale === 'en-BZ' ? 'en' : defaultLocale;
  configuredLocale = locale;
  notifier = onMissing;
  sharedDefaults = sharedValues;
};

export const getI18nLocale = () => language;
