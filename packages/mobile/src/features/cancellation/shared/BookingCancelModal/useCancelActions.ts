import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { CancellationInfo } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { clearCachedBooking } from '@/data/queries/bookingCache';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useCancelBooking } from '@/data/queries/cancellation';
import { NOTIFICATIONS_QUERY_KEY } from '@/data/queries/notifications';
import { queryClient } from '@/data/queries/queryClient';
import { useAppSelector } from '@/data/store/store';
import { bookingCancelled } from '@/integrations/messenger/messengerEvents';
import type { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { closeSheetsAndReset } from '@/navigation/closeSheetsAndReset';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToCancelledBooking } from '@/navigation/resets';
import { useIsStillFocused } from '@/navigation/useIsStillFocused';
import { useToast } from '@/ui/toasts/useToast';
import type { BookingCancelModalProps } from './bookingCancelModalProps';
import { isRecurrentOrder } from './cancelConditions';
import { describeCancelledBooking } from './describeCancelledBooking';
import { track } from './track';
import type { CancelChoices } from './useCancelChoices';
import { useNewPro } from './useNewPro';

const t = translate('screens.booking_infos.progress_card.title');

type CancelActionsOptions = BookingCancelModalProps & {
  choices: CancelChoices;
  orderPublicIdToCancel: string;
  isProUnknown: boolean;
  currentOrderCancellationInfo?: CancellationInfo;
};

/** The actions of the dialog: to cancel the booking, or to choose an alternative. */
export const useCancelActions = ({
  booking,
  user,
  notification,
  onClose,
  modifyCleaningBooking,
  legacyModifyAppointment,
  choices,
  orderPublicIdToCancel,
  isProUnknown,
  currentOrderCancellationInfo: info,
}: CancelActionsOptions) => {
  const navigation = useMainStackNavigation();
  const isStillFocused = useIsStillFocused();
  const { addToast } = useToast();
  const isModificationInitializing = useAppSelector(({ basket }) => basket.bookingToModify.isLoading);
  const bookingParams = toBookingParams(booking);

  const afterCancel = () => {
    bookingCancelled(booking);
    if (notification) queryClient.resetQueries({ queryKey: NOTIFICATIONS_QUERY_KEY });
    clearCachedBooking(bookingParams);
    onClose();
    if (isStillFocused()) closeSheetsAndReset(resetNavigationToCancelledBooking(booking));
    else
      addToast({
        type: 'success',
        title: t('.cancel'),
        content: describeCancelledBooking(booking, isForAll ? undefined : info?.appointment),
      });
  };

  const { cancelBooking, isCancellingBooking, cancelBookingErrors, forgetErrors } =
    useCancelBooking(afterCancel);
  const { currentCancelReason, secondaryCancelReasonValue, recurrentOrderCancelOption, form } = choices;
  const mainReason = currentCancelReason?.value ?? '';
  const reason = secondaryCancelReasonValue || mainReason;
  const isForAll = recurrentOrderCancelOption === 'all';

  const { askForNewPro, newProErrors, ...newPro } = useNewPro(booking, mainReason);
  const isBusy =
    isProUnknown || isCancellingBooking || newPro.isChangeProLoading || newPro.isUpdatingPotentialProGender;

  /** Tracks the event and runs the action, unless another action is still running. */
  const createAction =
    (eventType: Parameters<typeof trackBookingInfosEvent>[0]['eventType'], action: () => void) => () => {
      if (!reason || isBusy) return;
      track({ eventType, booking, user, cancelReasonValue: reason });
      forgetErrors();
      action();
    };

  return {
    // An error that stays during the next attempt would hide that this has failed too, with the same text.
    errors: isBusy ? null : (cancelBookingErrors ?? newProErrors),
    cancelBookingErrors,
    isCancelling: isCancellingBooking,
    isBusy,
    isModificationInitializing,
    ...newPro,
    submitCancel: createAction('CancelOptionClick', () =>
      cancelBooking({
        type: booking.type,
        publicId: orderPublicIdToCancel,
        reason,
        reasonDetail: form.comments,
        shouldCancelAllRecurrences: isRecurrentOrder(booking) ? isForAll : undefined,
        known: info && {
          booking,
          appointment: info.appointment,
          fee: choices.isFeeDue ? getCancellationFee(info) : Number.POSITIVE_INFINITY,
        },
      }),
    ),
    submitChangePro: createAction('ChangeProOptionClick', () => askForNewPro('another pro')),
    submitUpdatePotentialProGender: createAction('FemaleOnlyOptionClick', () => askForNewPro('a woman')),
    modifyAppointment: createAction('ModifyDateOptionClick', () => {
      if (isCleaningReference(booking.universe))
        modifyCleaningBooking({
          shouldUpdateAllOccurrences: isForAll,
          recurrenceOrderPublicId: choices.selectedRecurrenceOrderPublicId,
        });
      else legacyModifyAppointment();
      onClose();
    }),
    contactPro: createAction('ContactProOptionClick', () => {
      onClose();
      navigation.navigate('BookingShow', { screen: 'BookingMessages', ...bookingParams });
    }),
    keepBooking: createAction('MaintainOptionClick', onClose),
  };
};

export type CancelActions = ReturnType<typeof useCancelActions>;
