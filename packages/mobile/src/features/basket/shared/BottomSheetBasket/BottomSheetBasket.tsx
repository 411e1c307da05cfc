import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { translate } from '@tolvik/common/texts/translate';
import { memo, useMemo } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useHasRendered } from '@/ui/layout/useHasRendered';
import { cs } from '@/ui/tokens/styles';
import { Title } from '@/ui/typography/Title';
import { Basket } from '../Basket/Basket';
import { BasketHandle } from './BasketHandle';
import { BasketPreview, type NextButtonProps } from './BasketPreview';
import { Sheet } from './Sheet';
import { COLLAPSED, useBasketSheet } from './useBasketSheet';

const t = translate('components.basket_preview');

/** The fade between the price row and the basket ends after a fifth of the drag. */
const FADE_SPEED = 5;

/**
 * `position` is 0 for the collapsed sheet and 1 for the expanded one. Invisible parts get
 * `display: none`, so that screen readers and keyboards skip them.
 */
const useFadeStyles = (position: SharedValue<number>) => ({
  expanded: useAnimatedStyle(() => ({ display: position.get() > 0 ? 'flex' : 'none' })),
  basket: useAnimatedStyle(() => ({ opacity: Math.min(1, FADE_SPEED * position.get()) })),
  preview: useAnimatedStyle(() => {
    const opacity = Math.max(0, 1 - FADE_SPEED * position.get());
    return { opacity, display: opacity > 0 ? 'flex' : 'none' };
  }),
});

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 20 },
  // Rendered first, so that keyboards and screen readers reach it first. `zIndex` keeps it on top.
  preview: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  expanded: { flex: 1, paddingBottom: 30, gap: 10 },
  basket: { paddingTop: 40 },
});

type BottomSheetBasketProps = NextButtonProps & {
  collapsedHeight: number;
  onRowLayout: (event: LayoutChangeEvent) => void;
  onCoveredChange: (isCovered: boolean) => void;
};

/**
 * The basket at the bottom of a step. Collapsed, it shows the price and the next button;
 * expanded, all choices and prices.
 */
export const BottomSheetBasket = memo(function BottomSheetBasket({
  collapsedHeight,
  onRowLayout,
  onCoveredChange,
  ...nextButton
}: BottomSheetBasketProps) {
  const { sheet, isExpanded, handleSheetChange, expand, collapse } = useBasketSheet(onCoveredChange);
  const position = useSharedValue(COLLAPSED);
  const fades = useFadeStyles(position);
  const hasRendered = useHasRendered();
  const snapPoints = useMemo(() => [collapsedHeight, '90%'], [collapsedHeight]);

  return (
    <Sheet
      ref={sheet}
      index={COLLAPSED}
      snapPoints={snapPoints}
      animatedIndex={position}
      onChange={handleSheetChange}
      isExpanded={isExpanded}
    >
      <View style={styles.content}>
        <BasketHandle isExpanded={isExpanded} onPress={isExpanded ? collapse : expand} />
        <View style={cs.container}>
          <Animated.View style={[styles.preview, fades.preview]}>
            <BasketPreview {...nextButton} onPreviewPress={expand} onLayout={onRowLayout} />
          </Animated.View>
          {hasRendered ? (
            <Animated.View style={[styles.expanded, fades.expanded]}>
              <Animated.View style={[cs.container, fades.basket]}>
                <BottomSheetScrollView contentContainerStyle={styles.basket}>
                  <Title>{t('.title')}</Title>
                  <Basket />
                </BottomSheetScrollView>
              </Animated.View>
              <BasketPreview {...nextButton} />
            </Animated.View>
          ) : null}
        </View>
      </View>
    </Sheet>
  );
});
