import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { NewItemSticker } from './NewItemSticker';

type NavigationItemContentProps = { children?: ReactNode; isNew?: boolean; hasSmallIconGap?: boolean };

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  column: { flexShrink: 1, alignItems: 'flex-start', marginLeft: 15 },
  nearIcon: { marginLeft: 10 },
});

/** The title and the subtitle of a row. */
export const NavigationItemContent = ({
  children,
  isNew = false,
  hasSmallIconGap = false,
}: NavigationItemContentProps) => (
  <View style={styles.row}>
    <View style={[styles.column, hasSmallIconGap && styles.nearIcon]}>{children}</View>
    {isNew ? <NewItemSticker color={colors.info100} /> : null}
  </View>
);
