import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';

/** Styles for the title, the body and the buttons of a dialog. */
export const alertModalStyles = StyleSheet.create({
  container: { backgroundColor: colors.background },
  header: {
    alignItems: 'center',
    // Leaves room for the close icon beside a long title, or above the body if there is no title.
    minHeight: 53,
    paddingTop: 30,
    paddingHorizontal: 60,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  buttonsRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 10,
    marginBottom: 20,
    marginHorizontal: 15,
  },
  button: { flexShrink: 1, marginHorizontal: 5 },
});
