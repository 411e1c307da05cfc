import { getI18nLocale, setI18nConfig, type TextOptions, translate, translateUnchecked } from './translate';

const translations = {
  fr: {
    base: { close: 'Fermer' },
    modal: { title: { male: 'Votre masseur', female: 'Votre masseuse' } },
    basket: {
      services: { zero: 'Vos services', one: '{{count}} service', other: '{{count}} services' },
      pros: { one: '%{count} pro', other: '%{count} pros' },
      total: 'Total : {{ price }} ({{price}})',
      help: 'Écrivez à {{supportEmail}}',
    },
    only_french: 'Bonjour',
  },
  en: { base: { close: 'Close' }, basket: { pros: { one: '%{count} pro', other: '%{count} pros' } } },
};

const notifier = jest.fn();
const messages = () => notifier.mock.calls.map(([error]) => error.message);

beforeEach(() => {
  notifier.mockClear();
  setI18nConfig({ translations, locale: 'fr-FR', notifier });
});

/** The texts of this test are not in the catalogues, so its keys have no types. */
const translateAny = translate as (prefix: string) => (key: string, options?: TextOptions) => string;
const t = translateAny('basket');

it('looks up keys that begin with a dot below the prefix, and other keys from the root', () => {
  expect(t('.pros', { count: 3 })).toBe('3 pros');
  expect(t('base.close')).toBe('Fermer');
});

it('chooses the male or female text by the salutation', () => {
  expect(translateAny('modal')('.title', { salutation: 'Mme' })).toBe('Votre masseuse');
  expect(translateAny('modal')('.title', { salutation: 'M.' })).toBe('Votre masseur');
});

it.each([
  ['fr-FR', '.services', 0, 'Vos services'],
  ['fr-FR', '.services', 1, '1 service'],
  ['fr-FR', '.services', 1.5, '1.5 services'],
  ['fr-FR', '.pros', 0, '0 pros'],
  ['en-GB', '.pros', 0, '0 pros'],
  ['en-GB', '.pros', 1, '1 pro'],
])('in %s, %s with the count %d is "%s"', (locale, key, count, text) => {
  setI18nConfig({ translations, locale });
  expect(t(key, { count })).toBe(text);
});

it.each([
  ['fr-FR', 'en', 'fr'],
  ['en_US', 'fr', 'en'],
  ['de-DE', 'en', 'en'],
  ['fra-FR', 'en', 'en'],
  ['e', 'fr', 'fr'],
] as const)('for the locale %s and the default %s, uses "%s"', (locale, defaultLocale, language) => {
  setI18nConfig({ translations, locale, defaultLocale });
  expect(getI18nLocale()).toBe(language);
});

it('falls back to the default language for a missing text, except for the locale en-BZ', () => {
  setI18nConfig({ translations, locale: 'en-GB', defaultLocale: 'fr' });
  expect(t('only_french')).toBe('Bonjour');
  setI18nConfig({ translations, locale: 'en-BZ', defaultLocale: 'fr' });
  expect(t('only_french')).toBe('missing only_french translation for en-BZ');
});

it.each([
  ['Photo de {{name}}', 'Inès', "Photo d'Inès"],
  ['Photo de %{name}', 'Élodie et Yann', "Photo d'Élodie et Yann"],
  ['À partir de **{{name}}**', 'août', "À partir d'**août**"],
  ['Photo de {{name}}', 'Hugo', "Photo d'Hugo"],
  ['Photo de {{name}}', 'Yves', "Photo d'Yves"],
  ['Photo de {{name}}', 'Yann', 'Photo de Yann'],
  ['Photo de {{name}}', 'Hassan', 'Photo de Hassan'],
  ['Photo de {{name}}', 'Thomas', 'Photo de Thomas'],
  ['Plus de {{name}}', '11h', 'Plus de 11h'],
  ['Possède {{name}}', 'Inès', 'Possède Inès'],
  ['Vous refusez que {{name}} réponde', 'Apple', "Vous refusez qu'Apple réponde"],
])('fills "%s" with %s, and shortens "de" and "que" before a vowel', (text, name, result) => {
  setI18nConfig({ translations: { fr: { text }, en: {} } });
  expect(translateAny('')('text', { name })).toBe(result);
});

it('inserts values literally, even if they look like patterns or placeholders', () => {
  expect(t('.total', { price: "$& $' {{price}}" })).toBe("Total : $& $' {{price}} ($& $' {{price}})");
});

it('fills in shared values, unless the caller passes another value', () => {
  setI18nConfig({ translations, sharedValues: { supportEmail: 'help@tolvik.example' } });
  expect(t('.help')).toBe('Écrivez à help@tolvik.example');
  expect(t('.help', { supportEmail: 'a@b.example' })).toBe('Écrivez à a@b.example');
});

it.each(['missing.key', 'constructor', 'basket.toString', 'basket', 'base.close.length'])(
  'reports the missing text %s on each call, with the configured locale',
  (key) => {
    const message = `missing ${key} translation for fr-FR`;
    expect([t(key), t(key)]).toEqual([message, message]);
    expect(messages()).toEqual([message, message]);
  },
);

it('reports each missing placeholder value and fills in the others', () => {
  setI18nConfig({
    translations: { fr: { slot: '{{day}} à {{constructor}}' }, en: {} },
    locale: 'fr-FR',
    notifier,
  });
  const message = 'missing {{constructor}} value for fr-FR inside translation "{{day}} à {{constructor}}"';
  expect(translateAny('')('slot', { day: 'lundi' })).toBe(`lundi à ${message}`);
  expect(messages()).toEqual([message]);
});

it('looks up a name that the types do not know, and reports it if it is missing', () => {
  expect(translateUnchecked('basket', 'pros', { count: 3 })).toBe('3 pros');
  expect(translateUnchecked('basket', 'gardening')).toBe('missing basket.gardening translation for fr-FR');
});

it('accepts only keys of the catalogues', () => {
  const scope = 'screens.bookings_list' as 'screens.bookings_list' | 'screens.messages.not_connected';
  const texts = [
    // @ts-expect-error: mistyped
    translate('basket')('.adress'),
    // @ts-expect-error: mistyped, from the root
    translate('basket')('base.colse'),
    // @ts-expect-error: not a text, but a group of texts
    translate('basket')('.childcare'),
    // @ts-expect-error: only one of the two prefixes has this text
    translate(scope)('.loading'),
    // @ts-expect-error: mistyped prefix
    translate('baskte')('base.close'),
  ];
  expect(texts.map((text) => text.startsWith('missing'))).toEqual([true, true, true, true, false]);
});
