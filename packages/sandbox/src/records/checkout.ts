import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import type { Multilingual } from '../http/text.ts';

/** How the next request for a booking is checked and paid. */
export const createCheckout = () => ({
  skipPreauthorization: false,
  warnings: [] as Multilingual<PotentialWarning>[],
  /** For the next payment only. */
  bankAnswer: 'accepts' as 'accepts' | 'refuses' | 'asks the customer',
});
