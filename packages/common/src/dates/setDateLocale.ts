import { getI18nLocale } from '../texts/translate';
import { setDateTimeLocale } from './localDateTime';

/** Uses the app's language for month and weekday names. Call it after `setI18nConfig`. */
export const setDateLocale = () => setDateTimeLocale(getI18nLocale() === 'en' ? 'en-gb' : 'fr');
