import type { BookingType } from './types';

type Typed = { type: BookingType };

/** A pro has accepted. */
export const isOrder = <Item extends Typed>(booking: Item): booking is Item & { type: 'order' } =>
  booking.type === 'order';

/** No pro has accepted yet. */
export const isPotential = <Item extends Typed>(booking: Item): booking is Item & { type: 'potential' } =>
  booking.type === 'potential';
