/*
 * Holds the layout shared by rows of the session list: a tile of fixed size and a text column that
 * takes the remaining width, so the texts start at the same edge.
 */
import { StyleSheet } from 'react-native';

const BOOKING_INFOS_RECURRENCE_CARD_SIZE = 60;
const BOOKING_INFOS_RECURRENCE_CARD_BORDER_RADIUS = 8;

/** Every row begins with a square tile. */
export const rowStyles = StyleSheet.create({
  row: { paddingVertical: 15, paddingHorizontal: 0 },
  tile: {
    width: BOOKING_INFOS_RECURRENCE_CARD_SIZE,
    height: BOOKING_INFOS_RECURRENCE_CARD_SIZE,
    borderRadius: BOOKING_INFOS_RECURRENCE_CARD_BORDER_RADIUS,
    overflow: 'hidden',
  },
  text: { flex: 1, marginLeft: 15 },
});
