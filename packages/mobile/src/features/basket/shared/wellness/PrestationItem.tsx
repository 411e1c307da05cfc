import type { Prestation } from '@tolvik/common/catalogue/types';
import { formatPrice } from '@tolvik/common/format/prices';
import type { PrestationPrice } from '@tolvik/common/pricing/types';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AMOUNT_STYLE, PriceLine } from '../lines/containers';

type PrestationItemProps = {
  /** Undefined if the catalogue no longer contains the prestation. The price is then unknown, too. */
  prestation?: Prestation;
  price?: PrestationPrice;
  /** The customer is removing the prestation from an existing booking. */
  isPreviousPrestation?: boolean;
};

const styles = StyleSheet.create({ title: { flexShrink: 1 } });

export const PrestationItem = ({ prestation, price, isPreviousPrestation = false }: PrestationItemProps) => (
  <PriceLine>
    <Text strikedOut={isPreviousPrestation} style={styles.title}>{`• ${prestation?.title ?? '?'}`}</Text>
    {prestation && price ? (
      <Text.SM color={colors.ink50} strikedOut={isPreviousPrestation} style={AMOUNT_STYLE}>
        {formatPrice(price.standard)}
      </Text.SM>
    ) : null}
  </PriceLine>
);
