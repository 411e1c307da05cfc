import type { Booking } from '@tolvik/common/bookings/types';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { logAmplitudeEvent } from '../productAnalytics';

export type BookingEvent =
  | 'BookingInfoView'
  | 'CancelButtonClick'
  | 'TipInformationCardClick'
  | 'CancellationReasonSelect'
  | 'CancellationReasonBisSelect'
  | 'CancelOptionClick'
  | 'ChangeProOptionClick'
  | 'FemaleOnlyOptionClick'
  | 'ModifyDateOptionClick'
  | 'ContactProOptionClick'
  | 'MaintainOptionClick'
  | 'ActivateITCButtonClick'
  | 'DeactivateITCButtonClick'
  | 'PrepSessionInformationCardClick'
  | 'ProLateInformationCardClick'
  | 'AnswerSatSurveyInformationCardClick'
  | 'SignalProblemInformationCardClick'
  | 'MoreDetailsInformationCardClick'
  | 'SeeProReviewsLinkClick'
  | 'ChangeProButtonClick'
  | 'ContactProButtonClick'
  | 'ProProfileClick'
  | 'MessageToProClick'
  | 'ModifySessionsButtonClick'
  | 'ModifyServicesButtonClick'
  | 'ModifyDateButtonClick';

type BookingInfosEvent = {
  eventType: BookingEvent;
  booking: Booking;
  user?: Pick<CustomerIdentity, 'public_id'> | null;
  additionalData?: Record<string, unknown>;
};

const getRecurrenceForTracking = (weeklyRecurrence?: number | null) =>
  weeklyRecurrence === 0 ? 'spot' : (weeklyRecurrence ?? undefined);

/** Tracks what customers do on the BookingInfos screen. */
export const trackBookingInfosEvent = ({ eventType, booking, user, additionalData }: BookingInfosEvent) =>
  logAmplitudeEvent({
    eventType,
    userPublicId: user?.public_id,
    universeReference: booking.universe,
    screen: 'BookingInfos',
    mode: null,
    additionalData: {
      stage: booking.stage,
      bookingType: booking.type,
      recurrence: getRecurrenceForTracking(booking.weekly_recurrence),
      ...additionalData,
    },
  });
