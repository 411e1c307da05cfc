/*
 * Shows what a customer can expect from one booking, and picks the content from the state of the
 * query. The route gives the id and the type, the query gives the booking, and the store gives the
 * two links for cleaning. An order goes to `Order` and anything else to `Potential`. A booking
 * without advice is handed to `useShowBookingInstead`, with an empty view in the meantime.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useGetBooking } from '@/data/queries/bookings';
import { routesSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { useMainStackRoute } from '@/navigation/hooks';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { Failure } from '../Failure';
import { useShowBookingInstead } from '../useShowBookingInstead';
import { getFirstParagraph } from './getFirstParagraph';
import { Order } from './Order';
import { Paragraph, STATUS_DETAILS_LOADED_TEST_ID, StatusDetailsLayout } from './StatusDetailsLayout';

const t = translate('screens.booking_status_details');

/** The next steps after a request. */
const Potential = ({ booking }: { booking: Booking }) => (
  <StatusDetailsLayout title={t('.title.potential')} alert={t('.content.potential.alert')}>
    <Paragraph {...getFirstParagraph(booking)} />
    <Paragraph
      title={t('.content.potential.paragraph_2.title')}
      text={t('.content.potential.paragraph_2.text')}
    />
    <Paragraph
      title={t('.content.potential.paragraph_3.title')}
      text={t('.content.potential.paragraph_3.text')}
    />
  </StatusDetailsLayout>
);

/** There is no advice for childcare orders, and none for a cancelled session. */
const hasAdvice = (booking: Booking) =>
  !isCancelled(booking) && !(isOrder(booking) && isChildcareReference(booking.universe));

/** What happens next with a booking, and how to get ready for it. */
export function BookingStatusDetails() {
  const { bookingId = '', bookingType = 'order' } = useMainStackRoute<'BookingStatusDetails'>().params ?? {};
  const { data: booking, error } = useGetBooking(bookingId, bookingType);
  const routes = useAppSelector(routesSelector);
  // Stays false while nothing is loaded, so the hook below gets `undefined` until the booking is
  // known to have no advice. A cancelled booking gives true, and so does a childcare order, but a
  // childcare request that isn't cancelled gives false and still shows its next steps.
  const isRedirecting = booking !== undefined && !hasAdvice(booking);
  // Hooks must run in the same order on each render, so the condition is in the argument and the
  // call comes before the first return.
  useShowBookingInstead(isRedirecting ? booking : undefined);

  if (isRedirecting) return <View testID={STATUS_DETAILS_LOADED_TEST_ID} />;
  if (!booking && !error) return <ScreenLoader />;
  // Reached only with an error and no booking. If both are present, the booking wins and is shown
  // below.
  if (!booking) return <Failure error={error} testID={STATUS_DETAILS_LOADED_TEST_ID} />;
  return isOrder(booking) ? (
    <Order
      booking={booking}
      cleaningGuideLink={routes?.cleaning_guide_pdf}
      cleaningCharterLink={routes?.cleaning_charter}
    />
  ) : (
    <Potential booking={booking} />
  );
}
