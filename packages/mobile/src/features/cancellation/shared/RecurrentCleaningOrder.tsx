import { formatPrimaryAppointment } from '@tolvik/common/bookings/appointmentTexts';
import type { RecurrenceOrder } from '@tolvik/common/bookings/types';
import { StyleSheet } from 'react-native';
import { Radio } from '@/ui/choices/Radio';
import { Text } from '@/ui/typography/Text';

type RecurrentCleaningOrderProps = {
  recurrenceOrder: Pick<RecurrenceOrder, 'public_id' | 'appointment'>;
  selectedRecurrenceOrderPublicId?: string;
  onPress: (publicId: string) => void;
};

const styles = StyleSheet.create({ row: { paddingVertical: 8 }, appointment: { marginLeft: 10 } });

/** One session of a regular cleaning, to be chosen among the others. */
export const RecurrentCleaningOrder = ({
  recurrenceOrder: { public_id: publicId, appointment },
  selectedRecurrenceOrderPublicId,
  onPress,
}: RecurrentCleaningOrderProps) => (
  <Radio
    selected={publicId === selectedRecurrenceOrderPublicId}
    onPress={() => onPress(publicId)}
    style={styles.row}
  >
    <Text style={styles.appointment}>{formatPrimaryAppointment(appointment)}</Text>
  </Radio>
);
