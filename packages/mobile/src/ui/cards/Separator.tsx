import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

export type SeparatorProps = {
  thickness?: number;
  /** Shown in the middle of the line. */
  text?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, backgroundColor: colors.ink20 },
  text: { paddingHorizontal: 10, flexShrink: 1 },
});

export const Separator = ({ thickness = 1, text, style }: SeparatorProps) => (
  <View style={[styles.row, style]}>
    <View style={[styles.line, { height: thickness }]} testID="separator-left" />
    {text ? <Text style={styles.text}>{text}</Text> : null}
    <View style={[styles.line, { height: thickness }]} testID="separator-right" />
  </View>
);
