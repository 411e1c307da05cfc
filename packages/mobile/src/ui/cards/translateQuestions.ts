import type { TextOptions } from '@tolvik/common/texts/translate';

/** The `questions` of `Faq`, from the translations `.<key>.question` and `.<key>.answer`. */
export const translateQuestions = <Name extends string>(
  t: (key: `.${NoInfer<Name>}.${'question' | 'answer'}`, options?: TextOptions) => string,
  keys: readonly Name[],
  values?: Record<string, string>,
) => keys.map((key) => ({ title: t(`.${key}.question`, values), content: t(`.${key}.answer`, values) }));
