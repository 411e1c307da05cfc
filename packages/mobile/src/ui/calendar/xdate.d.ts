/** The dates of the month calendar. Its names are imported from here, since the calendar's own entry brings 40 KB more along. */
declare module 'xdate' {
  type Locale = {
    monthNames: string[];
    monthNamesShort: string[];
    dayNames: string[];
    dayNamesShort: [sunday: string, ...others: string[]];
    today?: string;
  };
  type Language = '' | 'en' | 'fr';
  const XDate: { locales: Record<Language, Locale>; defaultLocale: Language };
  export default XDate;
}
