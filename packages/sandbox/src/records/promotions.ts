import type { BookingPromotion } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';

export type PromotionCode = {
  reduction: BookingPromotion;
  /** The universes where the code is valid; all by default. */
  universes?: UniverseReference[];
  /** The lowest basket total for which the code is valid, in cents. */
  minimumPrice?: number;
  expired?: boolean;
  isForFirstBooking?: boolean;
};

export const PROMOTIONS: PromotionCode[] = [
  {
    reduction: { code: 'WELCOME10', amount: 1000, relative: false, calculation_type: 'fixed' },
    minimumPrice: 3000,
  },
  { reduction: { code: 'SPRING20', amount: 20, relative: true, calculation_type: 'percent' } },
  {
    reduction: { code: 'CLEAN5', amount: 500, relative: false, calculation_type: 'per_hour' },
    universes: ['cleaning'],
  },
  {
    reduction: { code: 'SUMMER', amount: 1500, relative: false, calculation_type: 'fixed' },
    expired: true,
  },
];
