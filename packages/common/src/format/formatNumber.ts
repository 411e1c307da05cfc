import type { Currency } from '../country';
import { getI18nLocale } from '../texts/translate';

export type NumberOptions = {
  /** The exact number of digits after the decimal separator. */
  precision?: number;
};

type NumberStyle = 'decimal' | 'percent' | Currency;

/** Making a formatter costs far more than using it, and prices are written on nearly every render. */
const formatters = new Map<string, Intl.NumberFormat>();

const createFormatter = (language: string, style: NumberStyle, precision?: number) =>
  new Intl.NumberFormat(language, {
    ...(style === 'decimal' || style === 'percent' ? { style } : { style: 'currency', currency: style }),
    ...(precision !== undefined && { minimumFractionDigits: precision, maximumFractionDigits: precision }),
  });

/** In the conventions of the app's language; a currency as the style writes an amount of money. */
export const formatNumber = (value: number, style: NumberStyle, { precision }: NumberOptions = {}) => {
  const language = getI18nLocale();
  const key = `${language} ${style} ${precision}`;
  const formatter = formatters.get(key) ?? createFormatter(language, style, precision);
  formatters.set(key, formatter);
  return formatter.format(value);
};
