/** The conversation with the pro. */
export const BookingMessages = () => null;
