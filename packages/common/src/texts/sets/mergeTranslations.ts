import { mergeTrees, type Translations } from '../translate';

/** If several layers have the same key, the last one wins. */
export const mergeTranslations = (...layers: Translations[]): Translations =>
  layers.reduce((below, above) => ({
    fr: mergeTrees(below.fr, above.fr),
    en: mergeTrees(below.en, above.en),
  }));
