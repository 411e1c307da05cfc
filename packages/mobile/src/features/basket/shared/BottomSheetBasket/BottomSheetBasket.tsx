import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { cs } from '@/ui/tokens/styles';
import { Basket } from '../Basket/Basket';
import { BasketHandle } from './BasketHandle';
import { BasketPreview, type NextButtonProps } from './BasketPreview';
import { useCollapsedHeight } from './metrics';
import { Sheet } from './Sheet';
import { COLLAPSED, useBasketSheet } from './useBasketSheet';
import { useFadeStyles } from './useFadeStyles';

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 20 },
  // First for keyboards and screen readers, though the rest lies under it.
  preview: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  whole: { flex: 1, paddingBottom: 30, gap: 10 },
  basket: { paddingTop: 40 },
});

/** The basket at the foot of a step: a row with the price and the button, or all of it once it is drawn up. */
export const BottomSheetBasket = memo(function BottomSheetBasket({
  onCoveredChange,
  ...nextButton
}: NextButtonProps & { onCoveredChange: (isCovered: boolean) => void }) {
  const { sheet, isExpanded, settle, expand, collapse } = useBasketSheet(onCoveredChange);
  const position = useSharedValue(COLLAPSED);
  const fades = useFadeStyles(position);
  const collapsedHeight = useCollapsedHeight();
  const snapPoints = useMemo(() => [collapsedHeight, '90%'], [collapsedHeight]);

  return (
    <Sheet
      ref={sheet}
      index={COLLAPSED}
      snapPoints={snapPoints}
      animatedIndex={position}
      onChange={settle}
      isExpanded={isExpanded}
    >
      <View style={styles.content}>
        <BasketHandle isExpanded={isExpanded} onPress={isExpanded ? collapse : expand} />
        <View style={cs.container}>
          <Animated.View style={[styles.preview, fades.preview]}>
            <BasketPreview {...nextButton} onPreviewPress={expand} />
          </Animated.View>
          <Animated.View style={[styles.whole, fades.whole]}>
            <Animated.View style={[cs.container, fades.basket]}>
              <BottomSheetScrollView contentContainerStyle={styles.basket}>
                <Basket scrollable={false} />
              </BottomSheetScrollView>
            </Animated.View>
            <BasketPreview {...nextButton} />
          </Animated.View>
        </View>
      </View>
    </Sheet>
  );
});
