import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';

/** The sheet of a dialog and the dimming around it. */
export const modalStyles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colors.ink100 },
  closeBackdrop: { flex: 1 },
  container: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  content: {
    maxHeight: '85%',
    overflow: 'hidden',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.transparent,
  },
});
