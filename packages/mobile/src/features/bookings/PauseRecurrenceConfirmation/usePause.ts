import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import { translate } from '@tolvik/common/texts/translate';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { usePauseRecurrence } from '@/data/queries/pauses';
import { useMainStackNavigation } from '@/navigation/hooks';
import { removeSteps } from '@/navigation/removeSteps';
import { isPauseScreen } from '@/navigation/screens';
import { PAGE_TRANSITION_ANIMATION_MS } from '@/ui/toasts/toastTimes';
import { useToast } from '@/ui/toasts/useToast';

const t = translate('screens.pause_recurrence_confirmation');

/** Sends the pause to the server, and then returns to the booking. */
export const usePause = (order: PausableOrder) => {
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  const { pauseRecurrence, isPausingRecurrence, pauseRecurrenceErrors } = usePauseRecurrence(() => {
    addToast({
      type: 'success',
      content: t('.alert.success.content'),
      delay: PAGE_TRANSITION_ANIMATION_MS,
    });
    navigation.popTo('BookingShow', { screen: 'BookingInfos', ...toBookingParams(order) });
    // A push may have opened another screen above this one, or have interrupted an earlier attempt.
    removeSteps(isPauseScreen);
  });
  return {
    pause: pauseRecurrence,
    isPausing: isPausingRecurrence,
    error: pauseRecurrenceErrors,
  };
};
