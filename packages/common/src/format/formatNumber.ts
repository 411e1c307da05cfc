import type { Currency } from '../country';
import { getI18nLocale } from '../texts/translate';

export type NumberOptions = {
  /** The exact number of digits after the decimal separator. */
  precision?: number;
};

type NumberStyle = 'decimal' | 'percent' | Currency;

/** A cache: creating a formatter is much slower than using it, and nearly every render formats prices. */
const formatters = new Map<string, Intl.NumberFormat>();

const createFormatter = (language: string, style: NumberStyle, precision?: number) =>
  new Intl.NumberFormat(language, {
    ...(style === 'decimal' || style === 'percent' ? { style } : { style: 'currency', currency: style }),
    ...(precision !== undefined && { minimumFractionDigits: precision, maximumFractionDigits: precision }),
  });

/** Formats a number in the app's language. With a currency as `style`, it is an amount of money. */
export const formatNumber = (value: number, style: NumberStyle, { precision }: NumberOptions = {}) => {
  const language = getI18nLocale();
  const key = `${language} ${style} ${precision}`;
  const formatter = formatters.get(key) ?? createFormatter(language, style, precision);
  formatters.set(key, formatter);
  return formatter.format(value);
};
