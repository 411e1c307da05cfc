/*
 * Loads an order by the public ID in the route params, then the universe that belongs to it, and
 * shows both as a basket. The second query takes the result of the first, so the screen passes
 * through the loader until both have arrived. An error of either query replaces the whole screen.
 */
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useGetOrder } from '@/data/queries/bookings';
import { useUniverseOfBooking } from '@/data/queries/universeAtDate';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { BookingBasket } from '../BookingBasket/BookingBasket';

const t = translate('navigation');

const RECURRENCE_ORDER_DETAILS_ORDER_TEST_ID = 'recurrence-order-details-order-loaded';
const UNIVERSE_LOADED_TEST_ID = 'recurrence-order-details-universe-loaded';

/** One session of a regular cleaning. */
export function RecurrenceOrderDetails() {
  const { params } = useMainStackRoute<'RecurrenceOrderDetails'>();
  const { data: order, error: orderError } = useGetOrder({ publicId: params?.publicId ?? '' });
  // The order is undefined until the first query has data, and the hook has to accept that,
  // because hooks can't be called conditionally.
  const { data: universe, error: universeError } = useUniverseOfBooking(order);

  // Errors come before the loader: a failed query may leave its data undefined, and the loader
  // would then never go away. If both have failed, the error of the order is shown.
  if (orderError || universeError)
    return (
      <ScreenLayout testID={orderError ? RECURRENCE_ORDER_DETAILS_ORDER_TEST_ID : UNIVERSE_LOADED_TEST_ID}>
        <Alert type="error" content={orderError ?? universeError} />
      </ScreenLayout>
    );
  if (!order || !universe) return <ScreenLoader />;
  return (
    <ScreenLayout title={t('.recurrence_order_details')} testID={RECURRENCE_ORDER_DETAILS_ORDER_TEST_ID}>
      <View testID={UNIVERSE_LOADED_TEST_ID}>
        <BookingBasket booking={order} universe={universe} displayMode="single" isPriceSectionOpenByDefault />
      </View>
    </ScreenLayout>
  );
}
