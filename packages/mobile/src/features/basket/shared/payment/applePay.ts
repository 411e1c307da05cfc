/*
 * Turns an amount in cents into the parameters of an Apple Pay payment, with a single item for the
 * whole basket.
 */
import { getCurrentCountry, getCurrentCurrency } from '@tolvik/common/country';
import type { ApplePayParams } from '@/integrations/payment/payment';

const CENTS = 100;

/**
 * A string with two decimals: 1999 gives `19.99` and 500 gives `5.00`.
 */
export const formatPriceForApplePay = (cents: number) => (cents / CENTS).toFixed(2);

/** The content of the Apple Pay sheet. */
export const getApplePayParams = (cents: number): ApplePayParams => ({
  cartItems: [{ amount: formatPriceForApplePay(cents), label: 'Tolvik' }],
  merchantCountryCode: getCurrentCountry(),
  currencyCode: getCurrentCurrency(),
});
