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

/** An amount beside what it stands for, under the other amounts. */
export const RightAlignedLine = ({ children }: { children: ReactNode }) => (
  <View style={styles.line}>{children}</View>
);
