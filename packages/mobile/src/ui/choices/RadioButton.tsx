import { type LayoutChangeEvent, type Role, StyleSheet } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

export const OPTION_RADIUS = 5;
const HEIGHT_BY_SIZE = { md: 38, sm: 27 };

export const stringifyOption = (option: unknown) => `${option}`;

export type RadioButtonProps<Option> = {
  option: Option;
  width?: number;
  isFirst?: boolean;
  isLast?: boolean;
  /** The option that is saved now, while the customer selects another one. */
  isCurrent?: boolean;
  isSelected?: boolean;
  role?: Role;
  size?: keyof typeof HEIGHT_BY_SIZE;
  onSelect?: (option: Option) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  formatOption?: (option: Option) => string;
};

const styles = StyleSheet.create({
  option: { alignItems: 'center', justifyContent: 'center', padding: 4 },
  equalWidth: { flex: 1 },
  first: { borderTopLeftRadius: OPTION_RADIUS, borderBottomLeftRadius: OPTION_RADIUS },
  last: { borderTopRightRadius: OPTION_RADIUS, borderBottomRightRadius: OPTION_RADIUS },
  current: { backgroundColor: colors.ink50, borderRadius: OPTION_RADIUS },
});

export function RadioButton<Option>({
  option,
  width,
  isFirst = false,
  isLast = false,
  isCurrent = false,
  isSelected = false,
  role = 'radio',
  size = 'md',
  onSelect,
  onLayout,
  formatOption = stringifyOption,
}: RadioButtonProps<Option>) {
  const label = formatOption(option);
  const minHeight = HEIGHT_BY_SIZE[size] ?? HEIGHT_BY_SIZE.md;
  const hitSlop = getHitSlop(minHeight);
  return (
    <Press
      role={role}
      aria-label={label}
      {...getAriaSelectedProps(role, isSelected)}
      hitSlop={{ top: hitSlop, bottom: hitSlop }}
      onPress={() => onSelect?.(option)}
      onLayout={onLayout}
      style={[
        styles.option,
        { minHeight },
        width ? { width } : styles.equalWidth,
        isFirst && styles.first,
        isLast && styles.last,
        isCurrent && styles.current,
      ]}
    >
      <Text.MDMedium
        centered
        // The options share one row.
        maxFontSizeMultiplier={1.25}
        color={isSelected && !isCurrent ? colors.white100 : undefined}
      >
        {label}
      </Text.MDMedium>
    </Press>
  );
}
