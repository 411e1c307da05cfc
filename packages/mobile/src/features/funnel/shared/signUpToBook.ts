import type { AccountStepParams } from '@/navigation/params';

/** Route parameters for signed-out customers: after the sign-up, they continue with their booking. */
export const SIGN_UP_TO_BOOK: AccountStepParams = {
  nextScreen: 'CustomerSelection',
  context: 'booking_tunnel',
  trackingContext: 'BookingTunnel',
};
