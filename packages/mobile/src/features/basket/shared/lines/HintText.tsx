import { StyleSheet } from 'react-native';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({ hint: { opacity: 0.5 } });

/** Shown while the customer has not made a choice yet. */
export const HintText = ({ children }: { children: string }) => (
  <Text.SM style={styles.hint}>{children}</Text.SM>
);
