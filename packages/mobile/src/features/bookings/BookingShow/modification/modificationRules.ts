import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import { isPossibleToModify } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_infos');

const isChangePending = (booking: Booking) => isOrder(booking) && Boolean(booking.pending_change_request);

/** Also visible, but disabled, while the pro has not answered the last change request. */
export const isModificationButtonVisible = (booking?: Booking) =>
  booking !== undefined && (Boolean(isPossibleToModify(booking)) || isChangePending(booking));

export const getModificationButtonDisabledReason = (booking?: Booking) =>
  booking && isChangePending(booking) ? t('.modification_button_disabled') : undefined;

/** Only these bookings have sessions that can be modified separately. */
export const isRecurringCleaningOrder = (booking: Booking) =>
  isOrder(booking) && isRecurringCleaning(booking);

export const getCleaningModificationButtonText = (booking: Booking) => {
  if (!isRecurringCleaning(booking)) return t('.cleaning.modify_link.spot');
  return t(isOrder(booking) ? '.cleaning.modify_link.recurring' : '.cleaning.modify_link.all');
};

/** An order with several sessions a week keeps its frequency, because its days are agreed with the pro. */
export const getFirstCleaningStep = (booking: Booking, shouldUpdateAllOccurrences?: boolean) => {
  const changesFrequency = isOrder(booking)
    ? shouldUpdateAllOccurrences && (booking.weekly_recurrence ?? 0) <= 1
    : true;
  return isRecurringCleaning(booking) && changesFrequency ? 'CleaningFrequency' : 'CleaningDuration';
};
