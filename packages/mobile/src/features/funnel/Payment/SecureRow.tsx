/*
 * Shows a check icon beside a bold title and a smaller grey description. The text column takes the
 * remaining width, so long descriptions wrap instead of pushing the icon away.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

/**
 * The children follow the description inside the same text, for example as an inline link.
 */
type SecureRowProps = { secureTitle: string; secureDescription: string; children?: ReactNode };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 5 },
});

/** A reassuring fact about the payment. */
export const SecureRow = ({ secureTitle, secureDescription, children }: SecureRowProps) => (
  <View style={styles.row}>
    <Icon name="yes" size={24} color={colors.success100} />
    <View style={styles.texts}>
      <Text.MDBold>{secureTitle}</Text.MDBold>
      <Text.SM color={colors.disabled}>
        {secureDescription}
        {children}
      </Text.SM>
    </View>
  </View>
);
