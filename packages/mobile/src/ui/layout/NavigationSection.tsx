import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WithSeparators } from '@/ui/cards/Separator';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

type NavigationSectionProps = { title?: string; children?: ReactNode; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  section: { paddingVertical: 5 },
  title: { paddingTop: 15, paddingHorizontal: 20, paddingBottom: 5 },
  separator: { marginHorizontal: 20 },
});

/** A group of menu rows with a heading. */
export const NavigationSection = memo(function NavigationSection({
  title,
  children,
  style,
}: NavigationSectionProps) {
  return (
    <View style={[styles.section, style]}>
      {title ? (
        <Text.SMBold role="heading" color={withOpacity(colors.ink100, 0.6)} style={styles.title}>
          {title.toUpperCase()}
        </Text.SMBold>
      ) : null}
      <WithSeparators style={styles.separator}>{children}</WithSeparators>
    </View>
  );
});
