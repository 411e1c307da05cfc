import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { ReactNode } from 'react';

export type BookedBasketProps = {
  booking: Booking;
  /** The catalogue as it was when the booking was made. */
  universe: Universe;
  /** What the screen adds under the basket. */
  children?: ReactNode;
};

/** A regular cleaning is told as a whole, or by one of its sessions. */
export type DisplayMode = 'single' | 'multiple';
