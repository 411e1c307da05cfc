/*
 * Adds the details of a cancellation to a booking event and passes it on to the tracking.
 */
import { getDelayBetweenDates } from '@tolvik/common/slots/bookableDates';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';

/**
 * additionalData is left out because it is built below, so callers can't pass their own.
 */
type CancelEvent = Omit<Parameters<typeof trackBookingInfosEvent>[0], 'additionalData'> & {
  cancelReasonValue: string;
};

/** Tracks the steps of a cancellation, with the time until the session. */
export const track = ({ cancelReasonValue, ...event }: CancelEvent) => {
  const { appointment } = event.booking;
  // Without an appointment the delay is undefined, which keeps it apart from a real delay of zero.
  trackBookingInfosEvent({
    ...event,
    additionalData: {
      delayToAppointment: appointment ? getDelayBetweenDates({ firstDate: appointment }) : undefined,
      cancellationReason: cancelReasonValue,
    },
  });
};
