import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { TabsContext } from './TabsContext';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    backgroundColor: colors.background,
    borderBottomWidth: 1,
    borderBottomColor: colors.ink20,
  },
});

export function TabHeaders({ children }: { children: ReactNode }) {
  const { tabHeadersHeight } = use(TabsContext);
  return (
    <View
      role="tablist"
      style={styles.row}
      onLayout={({ nativeEvent }) => {
        if (tabHeadersHeight) tabHeadersHeight.current = nativeEvent.layout.height;
      }}
    >
      {children}
    </View>
  );
}
