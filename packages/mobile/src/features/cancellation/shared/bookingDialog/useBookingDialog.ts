import { isOrderLoading } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AlertContent } from '@/ui/alerts/ContentAlert';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { PAGE_TRANSITION_ANIMATION_MS } from '@/ui/toasts/toastTimes';
import { useToast } from '@/ui/toasts/useToast';
import { getStatusTexts } from './bookingStatusTexts';

const t = translate('alerts');

type BookingDialog = {
  booking: Booking;
  isOpen: boolean;
  onClose: () => void;
  /** What the dialog asks about, such as the pro to replace. Undefined if its question makes no sense any more. */
  subject: string | undefined;
  /** Shown when the dialog closes by itself. By default, the new status of the booking. */
  explanation?: AlertContent;
};

/**
 * The pro or another phone can change a booking while a dialog asks about it. If the subject of the question changes, the
 * dialog closes, and a toast says what has changed. Returns whether the dialog is open.
 */
export const useBookingDialog = ({ booking, isOpen, onClose, subject, explanation }: BookingDialog) => {
  const { addToast } = useToast();
  const [initialSubject, setInitialSubject] = useState<string>();
  const asked = isOpen ? (initialSubject ?? subject) : undefined;
  if (asked !== initialSubject) setInitialSubject(asked);
  const isOutdated = asked !== subject && asked !== undefined && !isOrderLoading(booking);

  const closeOutdated = useEffectEvent(() => {
    const { title, text } = getStatusTexts(booking);
    onClose();
    addToast({
      type: 'info',
      title: t('.booking_changed'),
      content: explanation ?? text ?? title,
      delay: PAGE_TRANSITION_ANIMATION_MS,
    });
  });
  useEffect(() => {
    if (isOutdated) closeOutdated();
  }, [isOutdated]);
  useScrollToTopWhen(isOutdated);

  return asked !== undefined && !isOutdated;
};
