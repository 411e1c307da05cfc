import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  bullet: { flexShrink: 0 },
  // Otherwise a long text would overflow the screen on phones.
  content: { flexShrink: 1 },
});

type ListItemProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const ListItem = memo(function ListItem({ children, style }: ListItemProps) {
  return (
    <View style={[styles.row, style]}>
      <Text aria-hidden style={styles.bullet}>
        {'• '}
      </Text>
      <View style={styles.content}>{children}</View>
    </View>
  );
});
