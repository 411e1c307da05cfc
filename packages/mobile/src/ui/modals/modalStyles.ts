import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';

/** Styles for the sheet of a dialog and for the backdrop. */
export const modalStyles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colors.ink100 },
  closeBackdrop: { flex: 1 },
  content: {
    maxHeight: '85%',
    overflow: 'hidden',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.transparent,
  },
});
