import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { Gradient } from '@/ui/buttons/Gradient';
import { colors } from '@/ui/tokens/colors';
import { OPTION_RADIUS, RadioButton, type RadioButtonProps, stringifyOption } from './RadioButton';

const SLIDE_MS = 200;
const PADDING = 4;

type RadioButtonsProps<Option> = Pick<
  RadioButtonProps<Option>,
  'width' | 'formatOption' | 'size' | 'role' | 'onSelect'
> & {
  options: readonly Option[];
  selected?: Option | null;
  /** The option that is saved now, shown in grey. */
  current?: Option | null;
  keyExtractor?: (option: Option) => string | number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  container: { flexDirection: 'row', padding: PADDING, backgroundColor: colors.ink10, borderRadius: 8 },
  fullWidth: { width: '100%' },
  fitOptions: { alignSelf: 'flex-start' },
  highlight: { position: 'absolute', top: 0, bottom: 0, left: 0, margin: PADDING },
  fill: { borderRadius: OPTION_RADIUS },
});

/** Options side by side, with a highlight that slides to the selected one. */
export function RadioButtons<Option>({
  options,
  onSelect,
  selected,
  current,
  width,
  formatOption = stringifyOption,
  keyExtractor = stringifyOption,
  size,
  role,
  style,
}: RadioButtonsProps<Option>) {
  const [optionWidth, setOptionWidth] = useState(0);
  const compareOptions = (option: Option, other?: Option | null) =>
    other !== undefined && other !== null && keyExtractor(option) === keyExtractor(other);

  const selectedIndex = options.findIndex((option) => compareOptions(option, selected));
  const hasSelection = selectedIndex >= 0;
  const offset = hasSelection && optionWidth > 0 ? selectedIndex * optionWidth : undefined;
  const translateX = useTimingAnimation(offset, { from: 0, duration: SLIDE_MS });

  return (
    <View role="radiogroup" style={[styles.container, width ? styles.fitOptions : styles.fullWidth, style]}>
      {hasSelection ? (
        <Animated.View
          style={[styles.highlight, { width: optionWidth, transform: [{ translateX }] }]}
          testID="floating_view"
        >
          <Gradient shouldFill style={styles.fill} />
        </Animated.View>
      ) : null}
      {options.map((option, index) => (
        <RadioButton
          key={keyExtractor(option)}
          option={option}
          width={width}
          isSelected={index === selectedIndex}
          isCurrent={Boolean(current) && compareOptions(option, current)}
          isFirst={index === 0}
          isLast={index === options.length - 1}
          onSelect={onSelect}
          // All options have the same width: measure only the first one.
          onLayout={index === 0 ? ({ nativeEvent }) => setOptionWidth(nativeEvent.layout.width) : undefined}
          formatOption={formatOption}
          size={size}
          role={role}
        />
      ))}
    </View>
  );
}
