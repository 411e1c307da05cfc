import type { AccountStepParams } from '@/navigation/params';
import { SCREENS } from '@/navigation/screens';

/** For a customer without an account, who goes on with their booking once they have one. */
export const SIGN_UP_TO_BOOK: AccountStepParams = {
  nextScreen: SCREENS.CUSTOMER_SELECTION,
  context: 'booking_tunnel',
  trackingContext: 'BookingTunnel',
};
