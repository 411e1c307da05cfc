import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import type { BookingEvent } from '@/integrations/tracking/events/bookingInfos';
import { hasFixedReason, type SessionsToCancel } from './cancelConditions';
import { type CancelReasonValue, getCancelReasons, type RecurrentOrderCancelOption } from './cancelReasons';

/** In hours, with decimals. */
const getDelay = (appointment: string) =>
  Math.abs(localDateTime(appointment).diff(localDateTime(), 'hour', true));

/** Returns a function that tracks a step of the cancellation, with the time until the session. */
export const useTrackCancellation = (booking: Booking) => {
  const track = useTrackBooking(booking);
  return (eventType: BookingEvent, cancellationReason: string) => {
    const { appointment } = booking;
    const delayToAppointment = appointment ? getDelay(appointment) : undefined;
    track(eventType, { delayToAppointment, cancellationReason });
  };
};

type Choices = SessionsToCancel & { reason: CancelReasonValue | ''; subReason: string };

type CancelChoicesOptions = { booking: Booking; cancellationMessage: string };

/** The customer's choices in the dialog. They are kept when the dialog closes. */
export const useCancelChoices = ({ booking, cancellationMessage }: CancelChoicesOptions) => {
  const noReason: Choices = { reason: hasFixedReason(booking) ? 'other' : '', subReason: '' };
  const [choices, setChoices] = useState(noReason);
  const track = useTrackCancellation(booking);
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
      if (value) track('CancellationReasonSelect', value);
      setChoices({ ...choices, reason: value, subReason: '' });
    },
    setSecondaryCancelReasonValue: (value: string) => {
      if (value) track('CancellationReasonBisSelect', value);
      setChoices({ ...choices, subReason: value });
    },
  };
};

export type CancelChoices = ReturnType<typeof useCancelChoices>;
