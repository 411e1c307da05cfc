/*
 * Compares the total of the previous booking with that of the current basket, and shows both only
 * if they differ.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { formatPriceWithDuration } from '@tolvik/common/format/prices';
import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { getBasketDuration } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.modify_appointment');

const styles = StyleSheet.create({ previous: { marginTop: 15 } });

/** The old and the new price, if the new time changes the price. */
export const PriceChange = ({ previousBooking }: { previousBooking: Booking }) => {
  // The default covers an undefined total only: the old price then counts as 0.
  const { universe, total_price: previousPrice = 0, has_membership } = previousBooking;
  const prices = useBasketPrices();
  const duration = useAppSelector(getBasketDuration);
  // The membership is that of the previous booking, so that both totals rest on the same
  // condition.
  const newPrice = getTotalPriceToPay({ prices, hasMembership: Boolean(has_membership) });
  // From 60 to 60 nothing is shown; from 60 to 75 both lines appear, the old price struck out.
  if (newPrice === previousPrice) return null;

  // Only cleanings pass their minutes on; for other services the duration is null. Both lines use
  // the universe of the previous booking, so they have the same format.
  const formatTotal = (price: number, minutes?: number | null) =>
    formatPriceWithDuration(price, isCleaningReference(universe) ? minutes : null);
  return (
    <>
      <Text centered style={styles.previous}>
        {`**${t('.previous_price')}**`}
        <Text strikedOut>{formatTotal(previousPrice, previousBooking.duration)}</Text>
      </Text>
      <Text centered>
        {`**${t('.new_price')}**`}
        {formatTotal(newPrice, duration)}
      </Text>
    </>
  );
};
