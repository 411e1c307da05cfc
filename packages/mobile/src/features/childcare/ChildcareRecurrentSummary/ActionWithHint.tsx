/*
 * Stacks a large full-width button above a centred hint; button props are spread last, so a caller
 * can override the size or the width.
 */
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({ column: { width: '100%', alignItems: 'center', gap: 5 } });

/** A button with an explanation below. */
export const ActionWithHint = ({ hint, ...button }: ButtonProps & { hint: string }) => (
  <View style={styles.column}>
    <Button size="lg" hasFullWidth {...button} />
    <Text.SM centered>{hint}</Text.SM>
  </View>
);
