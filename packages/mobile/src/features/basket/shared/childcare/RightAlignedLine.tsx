import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 5,
  },
});

/** A label and its amount, side by side at the right edge. */
export const RightAlignedLine = ({ children }: { children: ReactNode }) => (
  <View style={styles.line}>{children}</View>
);
