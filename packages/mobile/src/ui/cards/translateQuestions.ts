import type { Translate } from '@tolvik/common/texts/translate';

/** The `questions` of `Faq`, from the translations `.<key>.question` and `.<key>.answer`. */
export const translateQuestions = (t: Translate, keys: readonly string[], values?: Record<string, string>) =>
  keys.map((key) => ({ title: t(`.${key}.question`, values), content: t(`.${key}.answer`, values) }));
