import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import type { InputColors } from './getInputColors';
import { INPUT_BORDER_RADIUS, INPUT_BORDER_WIDTH, INPUT_PADDING_HORIZONTAL } from './inputMetrics';

const styles = StyleSheet.create({
  frame: { padding: INPUT_BORDER_WIDTH, borderRadius: INPUT_BORDER_RADIUS },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: INPUT_BORDER_RADIUS - INPUT_BORDER_WIDTH,
  },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  text: { flex: 1 },
  prefix: { marginLeft: INPUT_PADDING_HORIZONTAL },
  suffix: { marginRight: INPUT_PADDING_HORIZONTAL },
  icon: { marginRight: 15 },
});

type AffixProps = { type: 'prefix' | 'suffix'; children: ReactNode };

const Affix = ({ type, children }: AffixProps) => (
  <View style={styles[type]} testID="affix-container">
    {typeof children === 'string' ? <Text.LG centered>{children}</Text.LG> : children}
  </View>
);

export type InputFrameProps = {
  prefix?: ReactNode;
  suffix?: ReactNode;
  icon?: { name: IconName; size?: 'sm' | 'md' };
};

type ColoredFrameProps = InputFrameProps & {
  colors: InputColors;
  /** Joins the frame to an error message below it. */
  hasSquareBottom: boolean;
  children: ReactNode;
};

/** The border and the background of a text field, with what is shown beside the text. */
export const InputFrame = ({
  colors,
  hasSquareBottom,
  prefix,
  suffix,
  icon,
  children,
}: ColoredFrameProps) => (
  <Gradient
    colors={colors.border === 'gradient' ? undefined : colors.border}
    style={[styles.frame, hasSquareBottom && styles.squareBottom]}
  >
    <View
      style={[styles.field, { backgroundColor: colors.background }, hasSquareBottom && styles.squareBottom]}
      testID="input-background"
    >
      {prefix ? <Affix type="prefix">{prefix}</Affix> : null}
      <View style={styles.text}>{children}</View>
      {suffix ? <Affix type="suffix">{suffix}</Affix> : null}
      {icon ? (
        <Icon name={icon.name} size={icon.size === 'sm' ? 12 : 20} color={colors.icon} style={styles.icon} />
      ) : null}
    </View>
  </Gradient>
);
