import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getTouchMargin } from '@/ui/buttons/getTouchMargin';
import { Press } from '@/ui/buttons/Press';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { OUTER_SIZE, Radio } from './Radio';
import { RadioBlockTitle } from './RadioBlockTitle';

type RadioBlockProps = {
  title: ReactNode;
  checked: boolean;
  /** Without it there is nothing to choose, and no radio. */
  onPress?: () => void;
  children?: ReactNode;
  /** Shows the content of a block that is not chosen too. */
  alwaysShowContent?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  container: { paddingBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});

/** A choice that unfolds what belongs to it. */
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
      {...getAriaSelectedProps('group', checked)}
      style={[styles.container, style]}
    >
      {onPress ? (
        // Keyboards and screen readers use the radio. The row only makes it easier to touch.
        <Press
          accessible={false}
          tabIndex={-1}
          hitSlop={getTouchMargin(OUTER_SIZE)}
          onPress={onPress}
          style={styles.row}
        >
          {heading}
          <Radio selected={checked} onPress={onPress} label={accessibilityLabel ?? titleText} />
        </Press>
      ) : (
        heading
      )}
      {checked || alwaysShowContent ? <View>{children}</View> : null}
    </View>
  );
});
