import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/core/config/device';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { BORDER_RADIUS_BOTTOM_SHEET } from './sheetDimensions';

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

/** The library animates a new sheet even with `animateOnMount={false}`. */
const NO_ANIMATION = { duration: 0 };
const INITIAL_LAYOUT_MS = 1000;

/** Skips the animation while the screen opens, so that the button on the sheet can be pressed at once. */
const useAnimationConfigs = () => {
  const [isPlaced, setIsPlaced] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPlaced(true), INITIAL_LAYOUT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isPlaced ? undefined : NO_ANIMATION;
};

type SheetProps = Pick<
  BottomSheetProps,
  'index' | 'snapPoints' | 'animatedIndex' | 'onChange' | 'children'
> & {
  ref: Ref<BottomSheet>;
  isExpanded: boolean;
};

/** A bottom sheet that stays open, and is dragged between its snap points. */
export const Sheet = ({ isExpanded, ...others }: SheetProps) => (
  <BottomSheet
    {...others}
    enableDynamicSizing={false}
    animateOnMount={false}
    animationConfigs={useAnimationConfigs()}
    // As a single accessible element, the sheet would hide its content from screen readers.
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
