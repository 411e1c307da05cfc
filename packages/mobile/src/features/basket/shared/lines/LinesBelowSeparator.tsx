/*
 * Draws a separator above its children, with a margin of 10 between them, inside a single view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/ui/cards/Separator';

const styles = StyleSheet.create({ rule: { marginBottom: 10 } });

export const LinesBelowSeparator = ({ children }: { children: ReactNode }) => (
  <View>
    <Separator style={styles.rule} />
    {children}
  </View>
);
