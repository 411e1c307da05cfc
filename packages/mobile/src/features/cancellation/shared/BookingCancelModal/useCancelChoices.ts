import type { Booking } from '@tolvik/common/bookings/types';
import { useState } from 'react';
import type { User } from '@/data/session/user';
import { hasFixedReason, type SessionsToCancel } from './cancelConditions';
import { type CancelReasonValue, getCancelReasons, type RecurrentOrderCancelOption } from './cancelReasons';
import { track } from './track';

type CommentForm = { comments: string };

type Choices = SessionsToCancel & { reason: CancelReasonValue | ''; subReason: string };

type CancelChoicesOptions = { booking: Booking; cancellationMessage: string; user?: User };

/** The customer's choices in the dialog. They are kept when the dialog closes. */
export const useCancelChoices = ({ booking, cancellationMessage, user }: CancelChoicesOptions) => {
  const noReason: Choices = { reason: hasFixedReason(booking) ? 'other' : '', subReason: '' };
  const [choices, setChoices] = useState(noReason);
  const [form, changeForm] = useState<CommentForm>({ comments: cancellationMessage });
  const { recurrentOrderCancelOption, selectedRecurrenceOrderPublicId, reason, subReason } = choices;
  // After a refetch, this list may no longer contain the chosen reason. Then the customer has to choose again.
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
      if (value) track({ eventType: 'CancellationReasonSelect', booking, user, cancelReasonValue: value });
      setChoices({ ...choices, reason: value, subReason: '' });
    },
    setSecondaryCancelReasonValue: (value: string) => {
      if (value) track({ eventType: 'CancellationReasonBisSelect', booking, user, cancelReasonValue: value });
      setChoices({ ...choices, subReason: value });
    },
  };
};

export type CancelChoices = ReturnType<typeof useCancelChoices>;
