import { isOrder } from '@tolvik/common/bookings/bookingType';
import { translate } from '@tolvik/common/texts/translate';
import { type ComponentProps, memo } from 'react';
import { View } from 'react-native';
import { Title } from '@/ui/typography/Title';
import { BookingBasket } from '../../BookingBasket/BookingBasket';
import type { DisplayMode } from '../../BookingBasket/bookedBasketProps';
import { getBasketTitle } from './bookingDisplay';
import { DownloadInvoices } from './DownloadInvoices';

const t = translate('screens.booking_infos.booking_basket.title');

type BasketViewProps = Omit<
  ComponentProps<typeof BookingBasket>,
  'children' | 'isPriceSectionOpenByDefault'
> & { displayMode: DisplayMode };

/** Memoized, because it takes long to compute the prices. */
export const BasketView = memo(function BasketView(basket: BasketViewProps) {
  const { booking, displayMode } = basket;
  return (
    <View>
      <Title.MD role="heading">{t(`.${getBasketTitle(booking, displayMode)}`)}</Title.MD>
      <BookingBasket {...basket}>
        {isOrder(booking) && booking.invoices ? <DownloadInvoices publicId={booking.public_id} /> : null}
      </BookingBasket>
    </View>
  );
});
