/*
 * Shows the appointment lines of a booking beside a clock icon. The text of a line is also its
 * React key, so the lines of one booking must differ.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { IconRow } from './IconRow';
import { getAppointmentLines } from './previewTexts';

type AppointmentProps = { bookingPreview: BookingPreviewItem; style?: StyleProp<ViewStyle> };

export const Appointment = ({ bookingPreview, style }: AppointmentProps) => (
  <IconRow icon="clock-filled" style={style}>
    {getAppointmentLines(bookingPreview).map((line) => (
      <Text.SM key={line}>{line}</Text.SM>
    ))}
  </IconRow>
);
