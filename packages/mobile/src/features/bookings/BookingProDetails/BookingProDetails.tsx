import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useGetOrderProAccountQuery } from '@/data/queries/orderProAccount';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { WithSeparators } from '@/ui/cards/Separator';
import { BottomWrapper } from '@/ui/layout/BottomWrapper';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { colors } from '@/ui/tokens/colors';
import { AboutPro } from './AboutPro';
import { Guarantees } from './Guarantees';
import { ProHeader } from './ProHeader';
import { Recommendation } from './Recommendation';
import { useScreenVariantStyle } from './useScreenVariantStyle';

const BOOKING_PRO_DETAILS_DATA_LOADED = 'booking-pro-details-data-loaded';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  failure: { paddingHorizontal: 20 },
  separator: { marginVertical: 20 },
  panel: { paddingVertical: 30, paddingHorizontal: 20 },
});

/** The full profile of a nanny. */
export function BookingProDetails() {
  const { orderId: publicId = '' } = useMainStackRoute<'BookingProDetails'>().params ?? {};
  const { topSpace, animation } = useScreenVariantStyle({ screenVariant: 'transparent' });
  const { proAccount, proAccountError } = useGetOrderProAccountQuery({ publicId });

  if (proAccountError) {
    return (
      <View
        style={[styles.screen, styles.failure, { paddingTop: topSpace.inPx }]}
        testID={BOOKING_PRO_DETAILS_DATA_LOADED}
      >
        <Alert type="error" content={proAccountError} />
      </View>
    );
  }
  if (!proAccount) return <ScreenLoader />;

  const { gender, intro } = proAccount;
  return (
    <Animated.ScrollView
      onScroll={animation.onScroll}
      scrollEventThrottle={16}
      // In browsers, the keyboard can scroll only a view that can have the focus.
      tabIndex={Platform.OS === 'web' ? 0 : undefined}
      style={styles.screen}
      testID={BOOKING_PRO_DETAILS_DATA_LOADED}
    >
      <ProHeader pro={proAccount} topSpaces={topSpace.unit} scrollY={animation.animatedValue.y} />
      <BottomWrapper hasPadding={false}>
        <View style={styles.panel}>
          <WithSeparators style={styles.separator}>
            <AboutPro pro={proAccount} />
            {intro ? <Recommendation intro={intro} /> : null}
            <Guarantees gender={gender || 'woman'} />
          </WithSeparators>
        </View>
      </BottomWrapper>
    </Animated.ScrollView>
  );
}
