/*
 * Shows an info alert whose title and text depend on whether the cleaning was changed. The caller
 * passes that result in, and the alert adds the scope of the change from the basket and the pro's
 * name from the booking.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { useAppSelector } from '@/data/store/store';
import { Alert } from '@/ui/alerts/Alert';
import { getAlertText, getAlertTitle } from './modificationTexts';

type RecapModificationAlertProps = { previousBooking: Booking; hasModifications: boolean };

/** Explains what the button below will do. */
export function RecapModificationAlert({ previousBooking, hasModifications }: RecapModificationAlertProps) {
  const updateAllOccurrences = useAppSelector(({ basket }) => basket.updateAllOccurrences);
  // Judged on the booking before the change, not on the recurrence now in the basket.
  const isRecurring = isRecurringCleaning(previousBooking);
  return (
    <Alert
      type="info"
      title={getAlertTitle(isRecurring, updateAllOccurrences, hasModifications)}
      content={getAlertText(hasModifications, getProName(previousBooking))}
    />
  );
}
