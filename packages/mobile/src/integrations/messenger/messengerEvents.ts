import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isRecurring, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import type { EventMetadata } from '@/integrations/messenger/messenger';
import {
  composeEvent,
  composeEventByUniverse,
  MESSENGER_EVENTS as EVENTS,
  MESSENGER_EVENT_PREFIXES as PREFIXES,
} from './messengerEventNames';
import { intercomLogEvent, intercomUpdateUser } from './messengerService';

/** The fields that have the same type in the app and in the server's response. */
type ReportedBooking = Pick<
  Booking,
  'universe' | 'prestations' | 'weekly_recurrence' | 'appointment' | 'total_price' | 'zip_code' | 'city'
>;

const formatDayAndTime = (date: DateTime) =>
  formatDate(date, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_YEAR_AT_TIME);

const bookingMetaData = (booking: ReportedBooking) => ({
  appointment: booking.appointment ? localDateTime(booking.appointment).format('DD/MM - HH[h]mm') : '',
  price: formatPrice(booking.total_price),
  address: `${booking.zip_code} ${booking.city}`,
  recurrent: isRecurring(booking),
});

export const connected = (
  user: Pick<CustomerIdentity, 'first_name' | 'last_name'>,
  oneSignalUserId: string | undefined,
  notificationsEnabled: boolean,
) =>
  intercomLogEvent(EVENTS.CONNECTED, {
    name: `${user.first_name} ${user.last_name}`,
    oneSignalUserId: oneSignalUserId ?? '',
    notificationsEnabled: String(notificationsEnabled),
  });

export const notificationsResponse = (accepted: boolean) =>
  intercomLogEvent(accepted ? EVENTS.NOTIFICATIONS_ACCEPTED : EVENTS.NOTIFICATIONS_REFUSED, {});

export const sponsorCodeShared = () => intercomLogEvent(EVENTS.SHARE_SPONSOR_CODE, {});
export const messageSent = () => intercomLogEvent(EVENTS.SEND_MESSAGE, {});
export const applicationRated = () => intercomLogEvent(EVENTS.NOTED, {});

export const bookingCreated = (booking: ReportedBooking) => {
  const metadata = bookingMetaData(booking);
  intercomLogEvent(composeEvent(PREFIXES.BOOKING_CREATED, booking, isRecurringChildcare(booking)), metadata);
  intercomLogEvent(EVENTS.BOOKING_CREATED_ALL, metadata);
};
export const bookingUpdated = (booking: ReportedBooking) =>
  intercomLogEvent(composeEvent(PREFIXES.BOOKING_UPDATED, booking), bookingMetaData(booking));
export const bookingCancelled = (booking: ReportedBooking) =>
  intercomLogEvent(composeEvent(PREFIXES.BOOKING_CANCELLED, booking), bookingMetaData(booking));

export const useExistingCard = (paymentMethodId: string) =>
  intercomLogEvent(EVENTS.USE_EXISTING_CARD, { paymentMethodId });
export const useNewCard = (paymentMethodId: string) =>
  intercomLogEvent(EVENTS.USE_NEW_CARD, { paymentMethodId });
export const saveNewCard = () => intercomLogEvent(EVENTS.SAVE_NEW_CARD, {});
export const createNewCard = () => intercomLogEvent(EVENTS.CREATE_NEW_CARD, {});
export const createCardError = (error: string) => intercomLogEvent(EVENTS.CREATE_CARD_ERROR, { error });
export const scaCheck = () => intercomLogEvent(EVENTS.SCA_CHECK, {});
export const scaCheckSuccess = (paymentIntentId: string) =>
  intercomLogEvent(EVENTS.SCA_CHECK_SUCCESS, { paymentIntentId });
export const scaCheckError = (error: string) => intercomLogEvent(EVENTS.SCA_CHECK_ERROR, { error });

const createPageTracker =
  (prefix: typeof PREFIXES.PAYMENT_PAGE | typeof PREFIXES.SUMMARY_PAGE) =>
  (universe: string, recurring: boolean) => {
    intercomLogEvent(composeEventByUniverse(prefix, universe, recurring), {});
    intercomUpdateUser({ customAttributes: { last_visited_universe: universe } });
  };
export const paymentPage = createPageTracker(PREFIXES.PAYMENT_PAGE);
export const summaryPage = createPageTracker(PREFIXES.SUMMARY_PAGE);

export const logDiagnostic = (diagnostic: EventMetadata) => intercomLogEvent(EVENTS.DIAGNOSTIC, diagnostic);
export const proLate = (date: DateTime) =>
  intercomLogEvent(EVENTS.PRO_LATE, { dateTime: formatDayAndTime(date) });
export const reportDeliveredOrderIssue = (booking: Booking) =>
  intercomLogEvent(EVENTS.REPORT_DELIVERED_ORDER_ISSUE, {
    dateTime: formatDayAndTime(localDateTime()),
    universe: booking.universe,
    proName: getProName(booking),
  });
