import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { WithSeparators } from '@/ui/cards/WithSeparators';

const styles = StyleSheet.create({ separator: { marginBottom: 20 } });

/** Renders a line between radio blocks. */
export const RadioBlockSeparators = ({ style, ...others }: ComponentProps<typeof WithSeparators>) => (
  <WithSeparators {...others} style={[styles.separator, style]} />
);
