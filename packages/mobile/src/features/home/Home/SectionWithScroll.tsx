import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Section } from './Section';

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginTop: 20, marginHorizontal: 20 } });

type SectionWithScrollProps = {
  title: string;
  testID?: string;
  children?: ReactNode;
  /** Style of the row of cards. */
  style?: StyleProp<ViewStyle>;
};

/** A titled row of cards that scrolls horizontally. */
export const SectionWithScroll = ({ title, testID, children, style }: SectionWithScrollProps) => (
  <Section title={title} testID={testID}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View style={[styles.row, style]}>{children}</View>
    </ScrollView>
  </Section>
);
