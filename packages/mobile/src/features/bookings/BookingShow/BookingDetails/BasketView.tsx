/*
 * Shows the title and the basket of a booking and, for an order with invoices, a button that
 * downloads them as a PDF. `getBasketTitle` picks the title from the booking and the display mode,
 * and the same mode goes on to `BookingBasket` with the other props. The button is passed as
 * children, so the basket decides where it stands.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { translate } from '@tolvik/common/texts/translate';
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDownload } from '@/data/downloads/useDownload';
import { orders } from '@/data/endpoints/orders';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { Title } from '@/ui/typography/Title';
import { BookingBasket } from '../../BookingBasket/BookingBasket';
import type { DisplayMode } from '../../BookingBasket/bookedBasketProps';
import { getBasketTitle } from './bookingDisplay';

/**
 * A key with a leading dot is looked up below this scope; a key without one, as in
 * `DownloadInvoices`, is a full path.
 */
const t = translate('screens.booking_infos.booking_basket.title');

const styles = StyleSheet.create({ download: { gap: 15 } });

function DownloadInvoices({ publicId }: { publicId: string }) {
  const { download, downloading, error } = useDownload({
    notifier: errorNotifier.notify,
    fileName: t('components.download_invoices.filename', { id: publicId }),
    mimeType: 'application/pdf',
    path: orders.getInvoicesUrl(publicId),
  });
  return (
    <View style={styles.download}>
      <Button variant="secondary" size="lg" isLoading={downloading} onPress={download}>
        {t('components.download_invoices.download')}
      </Button>
      {error ? <Alert type="error" content={t('components.download_invoices.error')} /> : null}
    </View>
  );
}

/**
 * Callers can't set the two omitted props: the view fills `children` itself and leaves the price
 * section to the basket's default. `memo` compares the props by reference, so a new but equal
 * `booking` object still renders again.
 */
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
