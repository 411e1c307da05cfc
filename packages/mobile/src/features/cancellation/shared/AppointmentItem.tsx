import { formatPrimaryAppointment } from '@tolvik/common/bookings/appointmentTexts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Radio } from '@/ui/choices/Radio';
import { Text } from '@/ui/typography/Text';

type AppointmentItemProps = {
  appointment: string;
  isSelected: boolean;
  onPress: () => void;
  /** Rendered below the appointment. */
  children?: ReactNode;
};

const styles = StyleSheet.create({ row: { paddingVertical: 8 }, appointment: { marginLeft: 10 } });

/** A radio button for one of several appointments. */
export const AppointmentItem = ({ appointment, isSelected, onPress, children }: AppointmentItemProps) => (
  <Radio selected={isSelected} onPress={onPress} style={styles.row}>
    <View style={styles.appointment}>
      <Text>{formatPrimaryAppointment(appointment)}</Text>
      {children}
    </View>
  </Radio>
);
