import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

const BOX_SIZE = 30;
const BOX_RADIUS = 8;

const styles = StyleSheet.create({
  box: {
    width: BOX_SIZE,
    height: BOX_SIZE,
    borderRadius: BOX_RADIUS,
    backgroundColor: colors.white100,
    borderColor: colors.ink50,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderWidth: 0 },
  fill: { borderRadius: BOX_RADIUS, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: BOX_RADIUS },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginLeft: 10 },
});

type CheckboxWrapperProps = {
  checked: boolean;
  /** What a screen reader says. */
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  isDisabled?: boolean;
  /** Touches this far outside the children count too. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A checkbox without styles: only its children are visible. */
export const CheckboxWrapper = ({
  checked,
  label,
  onPress,
  isDisabled = false,
  hitSlop,
  style,
  children,
}: CheckboxWrapperProps) => (
  <Press
    role="checkbox"
    accessibilityHint="checkbox"
    aria-label={label}
    aria-checked={checked}
    disabled={isDisabled}
    hitSlop={hitSlop}
    onPress={onPress}
    style={style}
  >
    {children}
  </Press>
);

/** Draws a checkbox. The component around it handles presses. */
export const CheckboxSquare = ({ checked }: { checked: boolean }) => (
  <View style={[styles.box, checked && styles.ticked]} testID="checkbox-square">
    {checked ? (
      <Gradient shouldFill style={styles.fill}>
        <Icon name="yes" size={20} color={colors.white100} />
      </Gradient>
    ) : null}
  </View>
);

type CheckboxProps = Omit<CheckboxWrapperProps, 'hitSlop' | 'style'>;

export const Checkbox = ({ checked, label, onPress, isDisabled, children }: CheckboxProps) => (
  <CheckboxWrapper
    checked={checked}
    label={label}
    onPress={onPress}
    isDisabled={isDisabled}
    hitSlop={getHitSlop(BOX_SIZE)}
    style={styles.row}
  >
    <CheckboxSquare checked={checked} />
    {children ? <View style={styles.content}>{children}</View> : null}
  </CheckboxWrapper>
);
