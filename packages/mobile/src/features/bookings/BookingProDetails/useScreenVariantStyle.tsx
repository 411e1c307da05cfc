/*
 * Sets up the header of a screen for one of two variants and returns the space to leave at the top
 * together with a scroll animation. The caller has to attach `animation.onScroll` to its scroll
 * view. The handler writes the vertical offset into `animatedValue`, and the effect derives the
 * opacity of the header background from the same value.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useMainStackNavigation } from '@/navigation/hooks';
import { colors } from '@/ui/tokens/colors';
import { SPACE_UNIT_VALUE } from '@/ui/tokens/Spacer';

/** The header stays transparent up to this scroll position, because no text is behind it yet. */
const SCROLL_Y_VALUE_TO_ANIMATE_HEADER = 50;
const SCROLL_Y_VALUE_OF_WHITE_HEADER = 200;

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, backgroundColor: colors.white100 },
});

/** With the variant "transparent", the screen starts behind its header, which turns white during scrolling. */
export const useScreenVariantStyle = ({
  screenVariant = 'default',
}: {
  screenVariant?: 'default' | 'transparent';
}) => {
  const navigation = useMainStackNavigation();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  // Created once per mounted component, like the handler below, so a rerender doesn't cut the link
  // between scrolling and the header.
  const [animatedValue] = useState(() => new Animated.ValueXY());
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: animatedValue.y } } }], { useNativeDriver: false }),
  );
  const isTransparent = screenVariant === 'transparent';

  useLayoutEffect(() => {
    if (!isTransparent) return;
    const start = SCROLL_Y_VALUE_TO_ANIMATE_HEADER;
    // From 51 to 200 the opacity is the position divided by 200, for example 0.5 at 100. Between
    // 50 and 51 it jumps from 0 to 51 / 200 = 0.255. Clamping keeps it at 0 above the range's
    // start and at 1 beyond 200.
    const opacity = animatedValue.y.interpolate({
      inputRange: [start, start + 1, SCROLL_Y_VALUE_OF_WHITE_HEADER],
      outputRange: [0, (start + 1) / SCROLL_Y_VALUE_OF_WHITE_HEADER, 1],
      extrapolate: 'clamp',
    });
    navigation.setOptions({
      headerTransparent: true,
      headerBackground: () => <Animated.View style={[styles.background, { opacity }]} />,
    });
    navigation.setParams({ screenVariant: 'transparent' });
  }, [isTransparent, navigation, animatedValue]);

  // A transparent header lies over the content, so the screen has to leave its height free; a
  // default header takes up its own space.
  const inPx = isTransparent ? headerHeight : 0;
  return {
    topSpace: { inPx, unit: inPx / SPACE_UNIT_VALUE },
    animation: { animatedValue, onScroll },
  };
};
