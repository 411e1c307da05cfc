/*
 * Connects the buttons of the cancel dialog to the server requests, the navigation and the
 * tracking. A press goes through createAction, which tracks it and clears old errors before the
 * action starts. Cancelling and finding a new pro are requests, and their callbacks reset the
 * navigation when they succeed. The other actions close the dialog, and may hand over to another
 * screen. The reason, the scope and the comment come from choices.
 */
import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import type { Booking, CancellationInfo } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { clearCachedBooking } from '@/data/queries/bookingCache';
import { useFindNewPro } from '@/data/queries/bookingChanges';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useCancelBooking } from '@/data/queries/cancellation';
import { NOTIFICATIONS_QUERY_KEY } from '@/data/queries/notifications';
import { queryClient } from '@/data/queries/queryClient';
import { useAppSelector } from '@/data/store/store';
import { bookingCancelled } from '@/integrations/messenger/messengerEvents';
import type { BookingEvent } from '@/integrations/tracking/events/bookingInfos';
import { useIsStillFocused, useMainStackNavigation } from '@/navigation/hooks';
import type { BookingNotification } from '@/navigation/params';
import { resetNavigationToBookingShow, resetNavigationToCancelledBooking } from '@/navigation/resets';
import { useToast } from '@/ui/toasts/useToast';
import type { ModificationCallbacks } from '../modificationCallbacks';
import { isRecurrentOrder } from './cancelConditions';
import { type CancelChoices, useTrackCancellation } from './useCancelChoices';

const t = translate('screens.booking_infos.progress_card');

export type CancelActionsOptions = ModificationCallbacks & {
  booking: Booking;
  onClose: () => void;
  /** The notification that opened the booking. */
  notification?: BookingNotification;
  choices: CancelChoices;
  /** The session to cancel, or the next one of several. Undefined for a request. */
  currentOrderCancellationInfo?: CancellationInfo;
};

/** What the buttons of the dialog do: they cancel the booking, change it, or keep it. */
export const useCancelActions = ({
  booking,
  onClose,
  choices,
  currentOrderCancellationInfo,
  ...props
}: CancelActionsOptions) => {
  const navigation = useMainStackNavigation();
  // A function and not a value, because the customer may leave the screen while the request is
  // running. It is called when the answer arrives.
  const isStillFocused = useIsStillFocused();
  const { addToast } = useToast();
  const track = useTrackCancellation(booking);
  // Read from the store, as the modification is started by a callback from the props. It is not
  // part of isBusy.
  const isModificationInitializing = useAppSelector(({ basket }) => basket.bookingToModify.isLoading);

  // A sub-reason is more precise and wins: 'wants_other_pro' with the sub-reason 'pro_gender' is
  // sent as 'pro_gender'. An empty sub-reason falls back to the main reason, and no reason at all
  // gives an empty string.
  const reason = choices.secondaryCancelReasonValue || (choices.currentCancelReason?.value ?? '');
  const isForAll = choices.recurrentOrderCancelOption === 'all';
  // For a recurrent order this can be another session than the one on screen. A request has no
  // cancellation info, so its own id is used.
  const orderPublicIdToCancel = currentOrderCancellationInfo?.public_id ?? booking.public_id;

  const addCancelledToast = () => {
    const universe = t(`universes.${booking.universe}.title`);
    // No single date fits a whole series. The empty string is filtered out below, so the text has
    // no stray comma.
    const date = isForAll ? '' : formatDayAndTime(currentOrderCancellationInfo?.appointment);
    const content = capitalize([universe, date].filter(Boolean).join(', '));
    addToast({ type: 'success', title: t('.title.cancel'), content });
  };

  const { cancelBooking, isCancellingBooking, cancelBookingErrors, forgetErrors } = useCancelBooking(
    (cancelledId) => {
      bookingCancelled(booking);
      if (props.notification) queryClient.resetQueries({ queryKey: NOTIFICATIONS_QUERY_KEY });
      // The opened booking and the cancelled session can be two entries in the cache, and both are
      // out of date now. The set avoids clearing the same one twice: A and A gives one id, A and B
      // gives two.
      for (const bookingId of new Set([booking.public_id, cancelledId]))
        clearCachedBooking({ bookingId, bookingType: booking.type });
      // Example: the customer opened session A and cancelled only session B. The screen of A can't
      // show that, so this is false and a toast confirms it.
      const isSeenOnScreen = isStillFocused() && (isForAll || cancelledId === booking.public_id);
      // If another session was cancelled, this booking looks as before.
      if (!isSeenOnScreen) addCancelledToast();
      // After all sessions were cancelled, open the next one: only that one can cost a fee, and its screen says so.
      const shownId = isForAll ? cancelledId : booking.public_id;
      navigation.dispatch(resetNavigationToCancelledBooking({ public_id: shownId, type: booking.type }));
      onClose();
    },
  );
  // The booking that comes back is the one to show, so the navigation is reset to it.
  const { findNewPro, isFindingNewPro, findNewProError } = useFindNewPro((request) =>
    navigation.dispatch(resetNavigationToBookingShow(request)),
  );
  // Covers the two requests started here, so that a second one can't be started from the buttons
  // meanwhile.
  const isBusy = isCancellingBooking || isFindingNewPro;

  /** The action of a button. It also tracks the press, and removes the error of the last attempt to cancel. */
  const createAction = (eventType: BookingEvent, action: () => void) => () => {
    // Tracked before the action, so the event counts the press, even if the request fails later.
    track(eventType, reason);
    forgetErrors();
    action();
  };

  // The error is hidden while a request runs, so an old message doesn't stand next to a new
  // attempt. If both requests have failed, the error of the cancellation is shown.
  return {
    error: isBusy ? null : (cancelBookingErrors ?? findNewProError),
    /** The buttons that were not pressed are disabled meanwhile. */
    isBusy,
    isCancelling: isCancellingBooking,
    isFindingNewPro,
    isModificationInitializing,
    submitCancel: createAction('CancelOptionClick', () =>
      cancelBooking({
        type: booking.type,
        publicId: orderPublicIdToCancel,
        reason,
        reasonDetail: choices.form.comments,
        shouldCancelAllRecurrences: isRecurrentOrder(booking) ? isForAll : undefined,
      }),
    ),
    submitChangePro: createAction('ChangeProOptionClick', () =>
      findNewPro({
        publicId: getPotentialId(booking),
        cancellationReason: 'wants_other_pro',
        origin: 'order_cancellation',
      }),
    ),
    submitUpdatePotentialProGender: createAction('FemaleOnlyOptionClick', () =>
      findNewPro({ publicId: getPotentialId(booking), proGender: 'woman' }),
    ),
    modifyAppointment: createAction('ModifyDateOptionClick', () => {
      // Cleaning has its own way to change a booking, which needs to know whether all sessions or
      // a chosen one should move. Other universes use the callback without arguments.
      if (isCleaningReference(booking.universe))
        props.modifyCleaningBooking({
          shouldUpdateAllOccurrences: isForAll,
          recurrenceOrderPublicId: choices.selectedRecurrenceOrderPublicId,
        });
      else props.legacyModifyAppointment();
      onClose();
    }),
    contactPro: createAction('ContactProOptionClick', () => {
      // The dialog is closed first, so that it doesn't stay open above the messages.
      onClose();
      navigation.navigate('BookingShow', { screen: 'BookingMessages', ...toBookingParams(booking) });
    }),
    keepBooking: createAction('MaintainOptionClick', onClose),
  };
};

/**
 * Derived from the hook, so the panels' props follow when an action is added or renamed.
 */
export type CancelActions = ReturnType<typeof useCancelActions>;
