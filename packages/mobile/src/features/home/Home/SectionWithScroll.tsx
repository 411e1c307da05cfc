import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Title } from '@/ui/typography/Title';

const styles = StyleSheet.create({
  title: { marginLeft: 20 },
  row: { flexDirection: 'row', marginTop: 20, marginHorizontal: 20 },
});

type SectionWithScrollProps = {
  title: string;
  testID?: string;
  children?: ReactNode;
  /** Style of the row of cards. */
  style?: StyleProp<ViewStyle>;
};

/** A titled row of cards that scrolls horizontally. */
export const SectionWithScroll = ({ title, testID, children, style }: SectionWithScrollProps) => (
  <View testID={testID}>
    <Title.MD role="heading" style={styles.title}>
      {title}
    </Title.MD>
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View style={[styles.row, style]}>{children}</View>
    </ScrollView>
  </View>
);
