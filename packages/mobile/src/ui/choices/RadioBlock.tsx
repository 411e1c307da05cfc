import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { OUTER_SIZE, Radio } from './Radio';
import { RadioBlockTitle } from './RadioBlockTitle';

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
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});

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
      {...getAriaSelectedProps('group', checked)}
      style={[styles.container, style]}
    >
      {onPress ? (
        // The row only enlarges the touch area. Keyboards and screen readers use the radio button.
        <Press
          accessible={false}
          tabIndex={-1}
          hitSlop={getHitSlop(OUTER_SIZE)}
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
