/*
 * Lays out an icon with a label beside it and optional content below.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Title } from '@/ui/typography/Title';

/**
 * Also used for the indent of the children: 20 + 10 = 30, which lines them up with the label
 * instead of the icon.
 */
const ICON_SIZE = 20;
const GAP = 10;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  label: { flex: 1 },
  children: { marginTop: 10, marginLeft: ICON_SIZE + GAP },
});

type DescriptionBlockProps = {
  iconName: IconName;
  /** A text or a rendered element. */
  label: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * A plain text gets the title style, while an element is rendered as it is. Without children,
 * their container and its margin are left out.
 */
export const DescriptionBlock = ({ iconName, label, style, children }: DescriptionBlockProps) => (
  <View style={style}>
    <View style={styles.row}>
      <Icon name={iconName} size={ICON_SIZE} />
      <View style={styles.label}>{typeof label === 'string' ? <Title.SM>{label}</Title.SM> : label}</View>
    </View>
    {children ? <View style={styles.children}>{children}</View> : null}
  </View>
);
