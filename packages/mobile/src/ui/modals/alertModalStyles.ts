import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';

/** What lies in the sheet of a dialog: its heading, its body and its buttons. */
export const alertModalStyles = StyleSheet.create({
  container: { backgroundColor: colors.background },
  header: {
    alignItems: 'center',
    // The close icon stays clear of a long title, and of the body where there is no title.
    minHeight: 53,
    paddingTop: 30,
    paddingHorizontal: 60,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  buttonsRow: { flexDirection: 'row', justifyContent: 'center', marginBottom: 20, marginHorizontal: 15 },
  button: { flexShrink: 1, marginHorizontal: 5 },
  buttonFull: { flex: 1 },
});
