import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { hasFixedReason, type SessionsToCancel } from './cancelConditions';
import { type CancelReasonValue, getCancelReasons, type RecurrentOrderCancelOption } from './cancelReasons';

export type CancelEvent = Parameters<typeof trackBookingInfosEvent>[0]['eventType'];

/** In hours, with decimals. */
const getDelay = (appointment: string) =>
  Math.abs(localDateTime(appointment).diff(localDateTime(), 'hour', true));

/** Tracks a step of the cancellation, with the time until the session. */
export const trackCancelEvent = (
  eventType: CancelEvent,
  cancellationReason: string,
  { booking, user }: { booking: Booking; user?: User },
) => {
  const { appointment } = booking;
  const delayToAppointment = appointment ? getDelay(appointment) : undefined;
  const additionalData = { delayToAppointment, cancellationReason };
  trackBookingInfosEvent({ eventType, booking, user, additionalData });
};

type Choices = SessionsToCancel & { reason: CancelReasonValue | ''; subReason: string };

type CancelChoicesOptions = { booking: Booking; cancellationMessage: string; user?: User };

/** The customer's choices in the dialog. They are kept when the dialog closes. */
export const useCancelChoices = ({ booking, cancellationMessage, user }: CancelChoicesOptions) => {
  const noReason: Choices = { reason: hasFixedReason(booking) ? 'other' : '', subReason: '' };
  const [choices, setChoices] = useState(noReason);
  const [form, changeForm] = useState({ comments: cancellationMessage });
  const { recurrentOrderCancelOption, selectedRecurrenceOrderPublicId, reason, subReason } = choices;
  const cancelReasons = getCancelReasons({ booking, recurrentOrderCancelOption });

  return {
    recurrentOrderCancelOption,
    selectedRecurrenceOrderPublicId,
    /** There is no fee if the pro has asked the customer to cancel. */
    isFeeDue: reason !== 'asked_by_pro',
    cancelReasons,
    currentCancelReason: cancelReasons.find(({ value }) => value === reason),
    secondaryCancelReasonValue: subReason,
    form,
    changeForm,
    setRecurrentOrderCancelOption: (option: RecurrentOrderCancelOption) =>
      setChoices({ ...noReason, recurrentOrderCancelOption: option }),
    setSelectedRecurrenceOrderPublicId: (publicId: string) =>
      setChoices({ ...choices, selectedRecurrenceOrderPublicId: publicId }),
    setCancelReasonValue: (value: CancelReasonValue | '') => {
      if (value) trackCancelEvent('CancellationReasonSelect', value, { booking, user });
      setChoices({ ...choices, reason: value, subReason: '' });
    },
    setSecondaryCancelReasonValue: (value: string) => {
      if (value) trackCancelEvent('CancellationReasonBisSelect', value, { booking, user });
      setChoices({ ...choices, subReason: value });
    },
  };
};

export type CancelChoices = ReturnType<typeof useCancelChoices>;
