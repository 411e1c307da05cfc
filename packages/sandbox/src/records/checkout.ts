import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import type { Multilingual } from '../http/text.ts';

/** How the next booking request is validated and paid. */
export const createCheckout = () => ({
  skipPreauthorization: false,
  warnings: [] as Multilingual<PotentialWarning>[],
  /** Applies to the next payment only. */
  bankAnswer: 'accepts' as 'accepts' | 'refuses' | 'asks the customer',
});
