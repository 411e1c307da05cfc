/*
 * Shows a count in a dark circle, with a label for screen readers that puts words before the
 * number. The caller positions it through the style, which comes last and so overrides the
 * circle's own.
 */
import { translate } from '@tolvik/common/texts/translate';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { getLabelProps } from '@/ui/typography/getLabelProps';
import { Text } from '@/ui/typography/Text';

const t = translate('appointment');

/**
 * Fixed, whatever the font scale, which is why the number inside may grow by 1.2 at most.
 */
const SIZE = 24;

const styles = StyleSheet.create({
  counter: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ink100,
  },
});

/** The number of chosen times on a day. */
export const SlotCounter = ({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.counter, style]} testID="counter-container">
    <Text.MDBold
      {...getLabelProps(`${t('.time_slot_selected')} ${count}`)}
      maxFontSizeMultiplier={1.2}
      color={colors.white100}
    >
      {count}
    </Text.MDBold>
  </View>
);
