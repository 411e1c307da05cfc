import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/data/config/device';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { BORDER_RADIUS_BOTTOM_SHEET } from './metrics';

const styles = StyleSheet.create({
  corners: {
    borderTopLeftRadius: BORDER_RADIUS_BOTTOM_SHEET,
    borderTopRightRadius: BORDER_RADIUS_BOTTOM_SHEET,
  },
  background: { backgroundColor: colors.background },
  androidSheet: { overflow: 'hidden', borderWidth: 0.5, borderBottomWidth: 0 },
});

const Background = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[style, styles.background, styles.corners]} />
);

/** The library slides a new sheet in, also where it is asked not to. */
const AT_ONCE = { duration: 0 };
const PLACING_MS = 1000;

/** The button on the sheet can be pressed as soon as the step is there. Later movements take their time. */
const useAnimationConfigs = () => {
  const [isPlaced, setIsPlaced] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPlaced(true), PLACING_MS);
    return () => clearTimeout(timer);
  }, []);
  return isPlaced ? undefined : AT_ONCE;
};

type SheetProps = Pick<
  BottomSheetProps,
  'index' | 'snapPoints' | 'animatedIndex' | 'onChange' | 'children'
> & {
  ref: Ref<BottomSheet>;
  isExpanded: boolean;
};

/** A sheet that is always there, drawn up and down between its points. */
export const Sheet = ({ isExpanded, ...others }: SheetProps) => (
  <BottomSheet
    {...others}
    enableDynamicSizing={false}
    animateOnMount={false}
    animationConfigs={useAnimationConfigs()}
    // As one element, the sheet would keep all that it holds from screen readers.
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    handleComponent={null}
    backgroundComponent={Background}
    style={[
      styles.corners,
      boxShadow.normal,
      isAndroid() && [styles.androidSheet, { borderColor: isExpanded ? colors.white100 : colors.ink20 }],
    ]}
  />
);
