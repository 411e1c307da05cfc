import { getI18nLocale } from '../texts/translate';
import { setDateTimeLocale } from './localDateTime';

/** Month and weekday names follow the language of the app. To be called once that language is known. */
export const setDateLocale = () => setDateTimeLocale(getI18nLocale() === 'en' ? 'en-gb' : 'fr');
