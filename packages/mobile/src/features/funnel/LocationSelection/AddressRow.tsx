/*
 * Renders a pressable line with a text and an arrow, shared by the addresses and the sign-in link.
 */
import { StyleSheet } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

type AddressRowProps = { children?: string; hasSeparator?: boolean; onPress: () => void; testID?: string };

/**
 * The text takes the remaining width, which pushes the arrow to the right edge. The height is a
 * minimum, so a long address can wrap and make the row grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingVertical: 12 },
  separator: { borderBottomWidth: 1, borderBottomColor: colors.border },
  text: { flex: 1 },
});

export const AddressRow = ({ children, hasSeparator = false, onPress, testID }: AddressRowProps) => (
  <Press
    role="button"
    feedbackMode="darkBackground"
    onPress={onPress}
    style={[styles.row, hasSeparator && styles.separator]}
    testID={testID}
  >
    <Text style={styles.text}>{children}</Text>
    <Icon name="to" size={20} color={colors.primary100} />
  </Press>
);
