import { createContext } from 'react';
import type { BookingShowParams } from '@/navigation/params';

type BookingShowTabsContextValue = Omit<BookingShowParams, 'screen'>;

export const BookingShowTabsContextInitialValue: BookingShowTabsContextValue = {
  bookingId: '',
  bookingType: 'potential',
  notification: undefined,
};

/** The booking that both tabs show. */
export const BookingShowTabsContext = createContext(BookingShowTabsContextInitialValue);
