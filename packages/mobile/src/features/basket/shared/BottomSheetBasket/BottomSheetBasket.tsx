import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { isAndroid } from '@/data/config/device';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { trackOpenBasket } from '@/integrations/tracking/events/funnel';
import { useMainStackRoute } from '@/navigation/hooks';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { Basket } from '../Basket/Basket';
import { BasketHandle } from './BasketHandle';
import { BasketPreview, type NextButtonProps } from './BasketPreview';
import { BORDER_RADIUS_BOTTOM_SHEET, useCollapsedHeight } from './metrics';
import { useFades } from './useFades';

const COLLAPSED = 0;
const EXPANDED = 1;

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: BORDER_RADIUS_BOTTOM_SHEET,
    borderTopRightRadius: BORDER_RADIUS_BOTTOM_SHEET,
    ...boxShadow.normal,
  },
  // Android throws no shadow upwards.
  androidSheet: { overflow: 'hidden', borderWidth: 0.5, borderBottomWidth: 0 },
  content: { flex: 1, paddingHorizontal: 20, paddingBottom: 30 },
  whole: { flex: 1 },
  basket: { flex: 1, marginBottom: 10 },
  basketContent: { paddingTop: 40 },
  preview: { position: 'absolute', top: 0, left: 20, right: 20 },
});

/** The basket at the foot of a step: a row with the price and the button, or all of it once it is drawn up. */
export function BottomSheetBasket(nextButton: NextButtonProps) {
  const universeReference = useAppSelector(getCurrentUniverse)?.reference;
  const currentScreen = useMainStackRoute().name;
  const collapsedHeight = useCollapsedHeight();
  const snapPoints = useMemo(() => [collapsedHeight, '90%'], [collapsedHeight]);
  const sheet = useRef<BottomSheet>(null);
  const position = useSharedValue(COLLAPSED);
  const [isExpanded, setIsExpanded] = useState(false);
  const fades = useFades(position);

  const expand = useCallback(() => sheet.current?.snapToIndex(EXPANDED), []);
  const settle = (index: number) => {
    if (index === EXPANDED) trackOpenBasket({ currentScreen, universeReference });
    setIsExpanded(index === EXPANDED);
  };

  return (
    <BottomSheet
      ref={sheet}
      index={COLLAPSED}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      animateOnMount={false}
      animatedIndex={position}
      onChange={settle}
      handleComponent={() => (
        <BasketHandle
          isExpanded={isExpanded}
          onPress={() => sheet.current?.snapToIndex(isExpanded ? COLLAPSED : EXPANDED)}
        />
      )}
      backgroundStyle={styles.sheet}
      style={[
        styles.sheet,
        isAndroid() && [styles.androidSheet, { borderColor: isExpanded ? colors.white100 : colors.ink20 }],
      ]}
    >
      <View style={styles.content}>
        <Animated.View style={[styles.whole, fades.whole]}>
          <Animated.View style={[styles.whole, fades.basket]}>
            <BottomSheetScrollView style={styles.basket} contentContainerStyle={styles.basketContent}>
              <Basket scrollable={false} />
            </BottomSheetScrollView>
          </Animated.View>
          <BasketPreview {...nextButton} />
        </Animated.View>
        <Animated.View style={[styles.preview, fades.preview]}>
          <BasketPreview {...nextButton} onPreviewPress={expand} />
        </Animated.View>
      </View>
    </BottomSheet>
  );
}
