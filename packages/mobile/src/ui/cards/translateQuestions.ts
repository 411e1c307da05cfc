import type { Translate } from '@tolvik/common/texts/translate';

/** What `Faq` shows, from the texts under these keys. */
export const translateQuestions = (t: Translate, keys: readonly string[], values?: Record<string, string>) =>
  keys.map((key) => ({ title: t(`.${key}.question`, values), content: t(`.${key}.answer`, values) }));
