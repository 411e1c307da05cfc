import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isRecurring, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import type { EventMetadata } from '@/integrations/messenger/messenger';
import { intercomLogEvent, intercomUpdateUser } from './messengerService';

/** The events that our support sees in a customer's profile. */
const EVENTS = {
  CONNECTED: 'connected',
  NOTED: 'noted',
  NOTIFICATIONS_ACCEPTED: 'notifications_accepted',
  NOTIFICATIONS_REFUSED: 'notifications_refused',
  BOOKING_CREATED_ALL: 'booking_created_all',
  SEND_MESSAGE: 'send_message',
  SHARE_SPONSOR_CODE: 'share_sponsor_code',
  USE_EXISTING_CARD: 'payment_use_existing_card',
  USE_NEW_CARD: 'payment_use_new_card',
  SAVE_NEW_CARD: 'payment_save_new_card',
  CREATE_NEW_CARD: 'payment_create_new_card',
  CREATE_CARD_ERROR: 'payment_create_card_error',
  SCA_CHECK: 'payment_sca_check',
  SCA_CHECK_SUCCESS: 'payment_sca_check_success',
  SCA_CHECK_ERROR: 'payment_sca_check_error',
  DIAGNOSTIC: 'diagnostic',
  PRO_LATE: 'pro_late',
  REPORT_DELIVERED_ORDER_ISSUE: 'report_delivered_order_issue',
} as const;

/** The beginnings of event names that end with the universe. */
const PREFIXES = {
  BOOKING_CANCELLED: 'booking_cancelled',
  BOOKING_CREATED: 'booking_created',
  BOOKING_UPDATED: 'booking_updated',
  PAYMENT_PAGE: 'payment_page',
} as const;

type Prefix = (typeof PREFIXES)[keyof typeof PREFIXES];

const composeEvent = (prefix: Prefix, { universe }: { universe: string }, recurring = false) => {
  const recurrence = recurring ? '_recurring' : '_spot';
  return `${prefix}_${universe}${isChildcareReference(universe) ? recurrence : ''}`;
};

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

export const paymentPage = (universe: string, recurring: boolean) => {
  intercomLogEvent(composeEvent(PREFIXES.PAYMENT_PAGE, { universe }, recurring), {});
  intercomUpdateUser({ customAttributes: { last_visited_universe: universe } });
};

export const logDiagnostic = (diagnostic: EventMetadata) => intercomLogEvent(EVENTS.DIAGNOSTIC, diagnostic);
export const proLate = (date: DateTime) =>
  intercomLogEvent(EVENTS.PRO_LATE, { dateTime: formatDayAndTime(date) });
export const reportDeliveredOrderIssue = (booking: Booking) =>
  intercomLogEvent(EVENTS.REPORT_DELIVERED_ORDER_ISSUE, {
    dateTime: formatDayAndTime(localDateTime()),
    universe: booking.universe,
    proName: getProName(booking),
  });
