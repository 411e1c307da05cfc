import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

type SeparatorProps = {
  thickness?: number;
  /** Shown in the middle of the line. */
  text?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, backgroundColor: colors.ink20 },
  text: { paddingHorizontal: 10, flexShrink: 1 },
  betweenRows: { marginHorizontal: 20 },
});

export const Separator = ({ thickness = 1, text, style }: SeparatorProps) => (
  <View style={[styles.row, style]}>
    <View style={[styles.line, { height: thickness }]} testID="separator-left" />
    {text ? <Text style={styles.text}>{text}</Text> : null}
    <View style={[styles.line, { height: thickness }]} testID="separator-right" />
  </View>
);

/** A line between two rows of a list, with a margin on both sides. */
export const ListItemSeparator = () => <Separator style={styles.betweenRows} />;

type WithSeparatorsProps = SeparatorProps & { children?: ReactNode };

/** Renders a separator between its children. Ignores children that are false or null. */
export const WithSeparators = ({ children, ...separator }: WithSeparatorsProps) =>
  Children.toArray(children)
    .filter(isValidElement)
    .map((child, index) => (
      <Fragment key={child.key}>
        {index > 0 ? <Separator {...separator} /> : null}
        {child}
      </Fragment>
    ));
