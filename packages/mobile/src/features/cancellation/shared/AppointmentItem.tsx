/*
 * Shows an appointment as a radio button whose state belongs to the parent: isSelected decides
 * what is drawn, and a press only calls onPress, so the parent has to clear the previous choice.
 */
import { formatPrimaryAppointment } from '@tolvik/common/bookings/appointmentTexts';
import { StyleSheet } from 'react-native';
import { Radio } from '@/ui/choices/Radio';
import { Text } from '@/ui/typography/Text';

type AppointmentItemProps = { appointment: string; isSelected: boolean; onPress: () => void };

const styles = StyleSheet.create({ row: { paddingVertical: 8 }, appointment: { marginLeft: 10 } });

/** A radio button for one of several appointments. */
export const AppointmentItem = ({ appointment, isSelected, onPress }: AppointmentItemProps) => (
  <Radio selected={isSelected} onPress={onPress} style={styles.row}>
    <Text style={styles.appointment}>{formatPrimaryAppointment(appointment)}</Text>
  </Radio>
);
