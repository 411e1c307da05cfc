/** What the home screen tells the customer about their bookings. */
export const NOTIFICATIONS_QUERY_KEY = ['notifications'];
