/**
 * The date library of `react-native-calendars`. We set and read the names of months and days here: importing them
 * from the calendar library itself would add 40 KB to the bundle.
 */
declare module 'xdate' {
  type Locale = {
    monthNames: string[];
    monthNamesShort: string[];
    dayNames: string[];
    dayNamesShort: [sunday: string, ...others: string[]];
    today?: string;
  };
  type Language = '' | 'en' | 'fr';
  class XDate {
    static locales: Record<Language, Locale>;
    static defaultLocale: Language;
    static today: () => XDate;
    constructor(date: string);
  }
  export default XDate;
}
