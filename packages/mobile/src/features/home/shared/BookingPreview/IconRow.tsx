/*
 * Lays out an icon and its content in a row, where the content takes the width that the icon
 * leaves. The caller's `style` comes last, so it wins over the row's own layout.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';

type IconRowProps = { icon: IconName; children: ReactNode; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 10 },
  texts: { flex: 1 },
});

/** A detail of a booking, with an icon in front of it. */
export const IconRow = ({ icon, children, style }: IconRowProps) => (
  <View style={[styles.row, style]}>
    <Icon name={icon} size={15} style={styles.icon} />
    <View style={styles.texts}>{children}</View>
  </View>
);
