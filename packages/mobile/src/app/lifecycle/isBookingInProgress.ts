import { getMainStack } from '@/navigation/getMainStack';
import type { AccountStepParams } from '@/navigation/params';
import { isBookingFunnelScreen, SCREENS } from '@/navigation/screens';

const ACCOUNT_STEPS: string[] = [SCREENS.SIGN_IN, SCREENS.SIGNUP_CHOICE, SCREENS.SIGNUP];

type Route = { name: string; params?: object };

/** The screens that lead to an account also serve other purposes: there, the next screen tells. */
const isBookingStep = ({ name, params = {} }: Route) => {
  const { nextScreen = SCREENS.HOME }: AccountStepParams = params;
  return isBookingFunnelScreen(ACCOUNT_STEPS.includes(name) ? nextScreen : name);
};

/** Whether the customer is on a step of a new booking, or came from one. */
export const isBookingInProgress = () => getMainStack()?.routes.some(isBookingStep) ?? false;
