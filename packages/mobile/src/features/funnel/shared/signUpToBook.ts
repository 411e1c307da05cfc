import type { AccountStepParams } from '@/navigation/params';
import { SCREENS } from '@/navigation/screens';

/** Route parameters for signed-out customers: after the sign-up, they continue with their booking. */
export const SIGN_UP_TO_BOOK: AccountStepParams = {
  nextScreen: SCREENS.CUSTOMER_SELECTION,
  context: 'booking_tunnel',
  trackingContext: 'BookingTunnel',
};
