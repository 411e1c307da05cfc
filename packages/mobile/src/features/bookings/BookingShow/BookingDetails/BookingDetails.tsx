import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { ComboPrice } from '@tolvik/common/pricing/types';
import type { ModificationButtonProps } from '../modification/ModificationButton';

export type BookingDetailsProps = ModificationButtonProps & {
  booking: Booking;
  /** The catalogue as it was when the booking was made. */
  universe: Universe;
  comboPrices: ComboPrice[];
  membershipComboPrices: ComboPrice[];
  testID?: string;
};

/** What is booked, when, where and at what price. */
export const BookingDetails = (_: BookingDetailsProps) => null;
