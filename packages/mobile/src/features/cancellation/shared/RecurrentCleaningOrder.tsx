/*
 * Adapts one session of a recurring cleaning to AppointmentItem, and adds the session's id to the
 * press callback.
 */
import type { RecurrenceOrder } from '@tolvik/common/bookings/types';
import { AppointmentItem } from './AppointmentItem';

type RecurrentCleaningOrderProps = {
  recurrenceOrder: Pick<RecurrenceOrder, 'public_id' | 'appointment'>;
  /**
   * The parent holds the selection. While it is undefined, no session is shown as selected.
   */
  selectedRecurrenceOrderPublicId?: string;
  onPress: (publicId: string) => void;
};

/** A radio button for one session of a regular cleaning. */
export const RecurrentCleaningOrder = ({
  recurrenceOrder: { public_id: publicId, appointment },
  selectedRecurrenceOrderPublicId,
  onPress,
}: RecurrentCleaningOrderProps) => (
  <AppointmentItem
    appointment={appointment}
    isSelected={publicId === selectedRecurrenceOrderPublicId}
    onPress={() => onPress(publicId)}
  />
);
