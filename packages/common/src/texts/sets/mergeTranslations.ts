import { mergeTrees, type Translations } from '../translate';

/** Where two layers hold the same key, the later one has the last word. */
export const mergeTranslations = (...layers: Translations[]): Translations =>
  layers.reduce((below, above) => ({
    fr: mergeTrees(below.fr, above.fr),
    en: mergeTrees(below.en, above.en),
  }));
