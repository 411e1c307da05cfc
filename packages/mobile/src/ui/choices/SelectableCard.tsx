import { memo, type ReactNode, useCallback } from 'react';
import { type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Press } from '@/ui/buttons/Press';
import { Card } from '@/ui/cards/Card';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const BORDER_RADIUS = 8;
const BORDER_WIDTH = 3;

export const PADDING_BY_SIZE = { sm: 13, md: 20, lg: 20 };
const ICON_SIZE = { sm: 13, md: 20, lg: 30 };
const ICON_MARGIN_RIGHT_BY_SIZE = { sm: 5, md: 10, lg: 0 };
const ICON_MARGIN_BOTTOM_BY_SIZE = { sm: 0, md: 0, lg: 10 };

type SelectableCardSize = keyof typeof PADDING_BY_SIZE;

type SelectableCardProps<Value> = {
  value: Value;
  onPress?: (value: Value) => void;
  isSelected?: boolean;
  size?: SelectableCardSize;
  hasFullWidth?: boolean;
  accessibilityLabel?: string;
  /** Pass "radio" if only one of the cards can be selected. */
  accessibilityRole?: Role;
  /** Shown beside the content. A press on it does not select the card. */
  button?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  card: { alignSelf: 'flex-start' },
  fullWidth: { width: '100%' },
  frame: { borderRadius: BORDER_RADIUS, padding: BORDER_WIDTH },
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white100,
    borderRadius: BORDER_RADIUS - BORDER_WIDTH,
  },
  content: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
  text: { flexShrink: 1 },
});

/** An option with custom content. A gradient frame marks a selected card. */
export function SelectableCard<Value>({
  value,
  onPress,
  isSelected = false,
  size = 'md',
  hasFullWidth = false,
  accessibilityLabel,
  accessibilityRole = 'checkbox',
  button,
  style,
  children,
}: SelectableCardProps<Value>) {
  const choose = useCallback(() => onPress?.(value), [onPress, value]);
  const padding = PADDING_BY_SIZE[size] - BORDER_WIDTH;
  return (
    <Card style={[styles.card, hasFullWidth && styles.fullWidth, style]}>
      <Gradient colors={isSelected ? undefined : colors.white100} style={styles.frame}>
        <View style={styles.surface}>
          <Press
            role={accessibilityRole}
            aria-label={accessibilityLabel}
            {...getAriaSelectedProps(accessibilityRole, isSelected)}
            onPress={choose}
            style={[styles.content, { padding }, size === 'lg' ? styles.column : styles.row]}
          >
            {children}
          </Press>
          {button ? <View style={{ marginRight: padding }}>{button}</View> : null}
        </View>
      </Gradient>
    </Card>
  );
}

type SelectableCardIconProps = { name: IconName; size?: SelectableCardSize; accessibilityLabel?: string };

export const SelectableCardIcon = memo(function SelectableCardIcon({
  name,
  size = 'md',
  accessibilityLabel,
}: SelectableCardIconProps) {
  return (
    <Icon
      name={name}
      size={ICON_SIZE[size]}
      color={colors.ink100}
      label={accessibilityLabel}
      style={{
        marginRight: ICON_MARGIN_RIGHT_BY_SIZE[size],
        marginBottom: ICON_MARGIN_BOTTOM_BY_SIZE[size],
      }}
    />
  );
});

type SelectableCardTextProps = { text: string; size?: SelectableCardSize };

export const SelectableCardText = memo(function SelectableCardText({
  text,
  size = 'md',
}: SelectableCardTextProps) {
  const CardText = size === 'lg' ? Title.SM : Text.MDMedium;
  return <CardText style={styles.text}>{text}</CardText>;
});
