import { type ComponentProps, memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WithSeparators } from '@/ui/cards/Separator';
import { Title } from '@/ui/typography/Title';
import { Radio } from './Radio';

type RadioBlockProps = {
  title: ReactNode;
  checked: boolean;
  /** Without it, the block has no radio button and can't be selected. */
  onPress?: () => void;
  children?: ReactNode;
  /** Shows the content even if the block is not selected. */
  alwaysShowContent?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  container: { paddingBottom: 20 },
  // The title is on the left, the circle on the right.
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1 },
  separator: { marginBottom: 20 },
});

export const RadioBlockTitle = ({ title }: { title: string }) => (
  <Title.SM style={styles.title}>{title}</Title.SM>
);

/** A radio button with a title, which shows its content when it is selected. */
export const RadioBlock = memo(function RadioBlock({
  title,
  checked,
  onPress,
  children,
  alwaysShowContent = false,
  accessibilityLabel,
  style,
}: RadioBlockProps) {
  const titleText = typeof title === 'string' ? title : undefined;
  const heading = titleText ? <RadioBlockTitle title={titleText} /> : title;
  return (
    <View
      role="group"
      aria-label={titleText}
      // Otherwise TalkBack reads the title of a group with a background twice.
      importantForAccessibility="no"
      style={[styles.container, style]}
    >
      {onPress ? (
        <Radio
          selected={checked}
          onPress={onPress}
          label={accessibilityLabel ?? titleText}
          style={styles.row}
        >
          {heading}
        </Radio>
      ) : (
        heading
      )}
      {checked || alwaysShowContent ? <View>{children}</View> : null}
    </View>
  );
});

/** Renders a line between radio blocks. */
export const RadioBlockSeparators = ({ style, ...others }: ComponentProps<typeof WithSeparators>) => (
  <WithSeparators {...others} style={[styles.separator, style]} />
);
