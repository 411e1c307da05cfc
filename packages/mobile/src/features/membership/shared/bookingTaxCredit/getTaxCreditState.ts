import { isPotential } from '@tolvik/common/bookings/bookingType';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';

/** The status of a booking's tax credit, and whether the customer can still change it. */
export const getTaxCreditState = (booking: Booking) => {
  const { tolvik_care_pairing_initialized: hasAccount, tolvik_care_pairing_done: isAccountActive } =
    booking.user ?? {};
  const isInterested = Boolean(booking.instant_tax_credit_interested);
  const isInterestedAndPairingDone = isInterested && Boolean(isAccountActive);
  const isInterestedAndPairingPending = isInterested && Boolean(hasAccount) && !isAccountActive;
  return {
    isInterestedAndPairingDone,
    isInterestedAndPairingPending,
    isITCActivated: isInterestedAndPairingDone || isInterestedAndPairingPending,
    // The tax credit can't change between a session and its payment.
    isAbleToSwitchActivationForITC:
      !isCancelled(booking) && (isPotential(booking) || !booking.potential?.has_not_debited_orders),
  };
};

export type TaxCreditState = ReturnType<typeof getTaxCreditState>;
