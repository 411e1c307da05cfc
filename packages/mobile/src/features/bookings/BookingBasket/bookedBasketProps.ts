import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { ReactNode } from 'react';

export type BookedBasketProps = {
  booking: Booking;
  /** The catalogue as it was when the booking was made. */
  universe: Universe;
  /** Rendered under the basket. */
  children?: ReactNode;
};

/** For a regular cleaning: "multiple" describes all its sessions, "single" only one of them. */
export type DisplayMode = 'single' | 'multiple';
