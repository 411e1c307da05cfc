import { getMainStack } from '@/navigation/getMainStack';
import type { AccountStepParams } from '@/navigation/params';
import { isBookingFunnelScreen, SCREENS } from '@/navigation/screens';

const ACCOUNT_STEPS: string[] = [SCREENS.SIGN_IN, SCREENS.SIGNUP_CHOICE, SCREENS.SIGNUP];

type Route = { name: string; params?: object };

/** The account screens are also used outside of bookings: there, the screen that follows them decides. */
const isBookingStep = ({ name, params = {} }: Route) => {
  const { nextScreen = SCREENS.HOME }: AccountStepParams = params;
  return isBookingFunnelScreen(ACCOUNT_STEPS.includes(name) ? nextScreen : name);
};

/** Whether the main stack contains a step of a new booking. */
export const isBookingInProgress = () => getMainStack()?.routes.some(isBookingStep) ?? false;
