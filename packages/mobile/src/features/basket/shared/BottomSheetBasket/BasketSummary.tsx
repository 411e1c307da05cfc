import { isWellnessReference } from '@tolvik/common/catalogue/universes';
import { formatDuration } from '@tolvik/common/format/quantities';
import { determineTaxLine, determineTotalLine } from '@tolvik/common/pricing/basketLines';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import {
  getAllPrestationsInBasket,
  getPrestationDuration,
} from '@/data/store/slices/basket/selectors/prestations';
import { useAppSelector } from '@/data/store/store';
import { Text } from '@/ui/typography/Text';
import { useBasketPrices } from '../Basket/useBasketPrices';

const t = translate('basket.services');

/** Beside the button, larger texts would take too many lines. */
const MAX_SCALE = 1.5;

// Small line heights, so that up to three lines fit into the row.
const styles = StyleSheet.create({ total: { lineHeight: 17 }, line: { lineHeight: 14.5 } });

/** The price, and for wellness the number of services and their duration. */
export function BasketSummary() {
  const prices = useBasketPrices();
  const universe = useAppSelector(getUniverseRef);
  const count = useAppSelector(getAllPrestationsInBasket).length;
  const duration = useAppSelector(getPrestationDuration);
  const promotion = useAppSelector(({ basket }) => basket.promotion);
  const hasMembership = useAppSelector(hasOrWantsMembership);

  const priceInputs = { prices, promotion, duration, hasMembership };
  const taxLine = determineTaxLine(priceInputs);
  return (
    <>
      <Text.MDBold maxFontSizeMultiplier={MAX_SCALE} style={styles.total}>
        {determineTotalLine(priceInputs)}
      </Text.MDBold>
      {taxLine ? (
        <Text.SM maxFontSizeMultiplier={MAX_SCALE} style={styles.line}>
          {taxLine.price ? <Text.MDBold style={styles.line}>{taxLine.price} </Text.MDBold> : null}
          {taxLine.text}
        </Text.SM>
      ) : null}
      {isWellnessReference(universe) && count > 0 ? (
        <Text.SM
          maxFontSizeMultiplier={MAX_SCALE}
          style={styles.line}
        >{`${t('.title', { count })}, ${formatDuration(duration)}`}</Text.SM>
      ) : null}
    </>
  );
}
