/*
 * Holds the customer choices that the basket examples share: an address, slots, a promotion code,
 * a gift card and wanted professionals.
 */
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import type { Promotion } from '@tolvik/common/pricing/types';
import type { ProChoice } from '@tolvik/common/pros/types';

export const HOME = {
  address: '12 Rue des Martyrs, 75009 Paris, France',
  address_details: 'Code 12A34, 3e étage',
  zip_code: '75009',
};

/**
 * With a single argument, the list of secondary slots is empty, not undefined.
 */
export const chooseSlots = (primary: string, ...secondary: string[]): AppointmentSelection => ({
  primary: localDateTime(primary),
  secondary: secondary.map((slot) => localDateTime(slot)),
});

export const { appointment: NO_SLOTS, promotion: NO_CODE } = INITIAL_BASKET;

/**
 * Starts from the initial promotion, so the fields not set here keep their initial values.
 */
export const acceptCode = (amount: number, calculation_type: Promotion['calculation_type']): Promotion => ({
  ...NO_CODE,
  success: true,
  code: 'HELLO',
  amount,
  calculation_type,
});

export const GIFT_CARD = { code: 'GIFT', value: 3000 };

/**
 * The ids come from the position: the first has id 0 and public_id pro_0, the second 1 and pro_1.
 */
export const WANTED_PROS: ProChoice[] = ['Joséphine', 'Marc'].map((first_name, id) => ({
  id,
  pro: { id, public_id: `pro_${id}`, first_name, gender: 'woman' },
  value: 'if_possible',
  source: 'previous_pro',
}));
