import { translate } from '../texts/translate';
import { isOrder } from './bookingType';
import type { Booking } from './types';

const t = translate('base.pronoun');

/** Empty until a pro has accepted the booking. */
export const getProName = (booking?: Booking | null) =>
  (booking && isOrder(booking) && booking.pro?.first_name) || '';

/** "him" or "her", inside a sentence. */
export const getProPronoun = (booking: Booking) =>
  t(isOrder(booking) && booking.pro?.gender === 'man' ? '.him' : '.her');
