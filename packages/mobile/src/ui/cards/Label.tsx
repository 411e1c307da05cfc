import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { type ColorName, colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

export const TEXT_COLOR_BY_BACKGROUND_COLOR = {
  error100: 'white100',
  success100: 'white100',
  ink100: 'white100',
  ink20: 'ink100',
  blue100: 'ink100',
  pink40: 'ink100',
  pink100: 'ink100',
  primary100: 'ink100',
  white100: 'ink100',
  yellow100: 'ink100',
} as const satisfies Partial<Record<ColorName, ColorName>>;

const TEXT_BY_SIZE = { lg: Title.MD, md: Text.MDBold, sm: Text.SMBold, xs: Text.XSBold };
const SMALLEST_HEIGHT = 18;

type LabelProps = {
  backgroundColor: keyof typeof TEXT_COLOR_BY_BACKGROUND_COLOR;
  size?: keyof typeof TEXT_BY_SIZE;
  children?: string;
  /** Opens an explanation. Adds a question mark to the label. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  // Otherwise the whole width of the parent could be pressed.
  pressable: { alignSelf: 'flex-start' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
  },
  text: { flexShrink: 1 },
  help: { marginLeft: 5 },
});

export const Label = memo(function Label({
  backgroundColor,
  size = 'md',
  children,
  onPress,
  style,
}: LabelProps) {
  const LabelText = TEXT_BY_SIZE[size];
  const color = colors[TEXT_COLOR_BY_BACKGROUND_COLOR[backgroundColor]];
  const chip = (
    <View style={[styles.chip, { backgroundColor: colors[backgroundColor] }, style]} testID="label">
      <LabelText color={color} style={styles.text}>
        {children}
      </LabelText>
      {onPress ? <Icon name="question-filled" size={10} color={color} style={styles.help} /> : null}
    </View>
  );
  if (!onPress) return chip;
  return (
    <Press role="button" hitSlop={getHitSlop(SMALLEST_HEIGHT)} onPress={onPress} style={styles.pressable}>
      {chip}
    </Press>
  );
});
