import { memo, type ReactNode } from 'react';
import type { GestureResponderEvent, Role, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { getAriaSelectedProps } from './getAriaSelectedProps';

export const CARD_RADIUS = 12;

type CardProps = {
  children?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  isDisabled?: boolean;
  selected?: boolean;
  color?: string;
  borderColor?: string;
  /** What a screen reader says in place of the texts of the card. */
  accessibilityLabel?: string;
  /** Read after the label by screen readers. */
  accessibilityHint?: string;
  accessibilityRole?: Role;
  /** Set it if the card contains buttons: screen readers can then reach them, instead of reading the card as one element. */
  hasControls?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  card: { borderRadius: CARD_RADIUS, ...boxShadow.normal },
  disabled: { opacity: 0.6 },
});

const getDefaultRole = ({ onPress, accessibilityLabel }: CardProps): Role | undefined => {
  if (onPress) return 'button';
  return accessibilityLabel ? 'group' : undefined;
};

export const Card = memo(function Card(props: CardProps) {
  const { onPress, isDisabled = false, selected = false, accessibilityLabel, borderColor } = props;
  const role = props.accessibilityRole ?? getDefaultRole(props);
  const shared = {
    role,
    'aria-label': accessibilityLabel,
    accessibilityHint: props.accessibilityHint,
    'aria-disabled': isDisabled,
    ...getAriaSelectedProps(role, selected),
    testID: props.testID,
    style: [
      styles.card,
      { backgroundColor: props.color ?? colors.white100 },
      borderColor ? { borderWidth: 2, borderColor } : undefined,
      isDisabled && styles.disabled,
      props.style,
    ],
  };

  if (onPress && !isDisabled) {
    return (
      <Press {...shared} onPress={onPress}>
        {props.children}
      </Press>
    );
  }
  const isOneElement = Boolean(role) && !props.hasControls;
  return (
    <View
      {...shared}
      accessible={isOneElement}
      // Otherwise TalkBack reads all texts of the card at once, and then each again.
      importantForAccessibility={isOneElement ? 'auto' : 'no'}
    >
      {props.children}
    </View>
  );
});
