import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AVAILABLE_PRO_COLOR } from './AvailableProIcon';

const styles = StyleSheet.create({
  container: { paddingVertical: 5, paddingHorizontal: 20 },
  definition: { flexDirection: 'row', alignItems: 'center', paddingVertical: 5 },
  symbol: { marginRight: 5 },
  rectangle: { width: 20, height: 15, borderWidth: 2, borderRadius: 2, borderColor: AVAILABLE_PRO_COLOR },
});

type Parts = { children: ReactNode };

/** Contains the explanations of the marks on days and hours. */
export const Container = ({ children, label }: Parts & { label: string }) => (
  <View role="group" aria-label={label} style={styles.container}>
    {children}
  </View>
);

/** A mark with its explanation. */
export const Definition = ({ children }: Parts) => <View style={styles.definition}>{children}</View>;

export const CaptionSymbol = ({ children }: Parts) => <View style={styles.symbol}>{children}</View>;

/** A small version of a day or an hour. */
export const CaptionRectangle = ({ children }: Parts) => <View style={styles.rectangle}>{children}</View>;
