import type { ComparedBasketCategory } from '@tolvik/common/basket/comparedCategories';
import { getBasketCategoryPrestationsList } from '@tolvik/common/catalogue/findPrestation';
import type { Prestation, Universe } from '@tolvik/common/catalogue/types';
import { formatPrice } from '@tolvik/common/format/prices';
import type { BasketCategoryWithPrices, PrestationPrice } from '@tolvik/common/pricing/types';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AMOUNT_STYLE, CategoryLine, PrestationsList, PriceLine } from '../lines/containers';

type PrestationItemProps = {
  /** Undefined if the catalogue no longer contains the prestation. The price is then unknown, too. */
  prestation?: Prestation;
  price?: PrestationPrice;
  /** The customer is removing the prestation from an existing booking. */
  isPreviousPrestation?: boolean;
};

const styles = StyleSheet.create({ title: { flexShrink: 1 } });

const PrestationItem = ({ prestation, price, isPreviousPrestation = false }: PrestationItemProps) => (
  <PriceLine>
    <Text strikedOut={isPreviousPrestation} style={styles.title}>{`• ${prestation?.title ?? '?'}`}</Text>
    {prestation && price ? (
      <Text.SM color={colors.ink50} strikedOut={isPreviousPrestation} style={AMOUNT_STYLE}>
        {formatPrice(price.standard)}
      </Text.SM>
    ) : null}
  </PriceLine>
);

/** While a booking is being changed, this also holds its previous prestations and prices. */
export type ShownCategory = BasketCategoryWithPrices & Partial<ComparedBasketCategory>;

type CategoryProps = { basketContentItem: ShownCategory; title: string; universe: Universe };

/** The prestations of one person. Those that the customer removes from a booking come first. */
export function Category({ basketContentItem, title, universe }: CategoryProps) {
  const { reference, prestations, prestationsPrices, prestationsPricesBeforeModification } =
    basketContentItem;
  const pricesBefore = prestationsPricesBeforeModification ?? {};
  const removed = Object.keys(pricesBefore).filter((previous) => !prestations.includes(previous));
  const shown = [...removed, ...prestations];
  const found = getBasketCategoryPrestationsList(reference, universe, shown);
  return (
    <CategoryLine>
      <Text.MDBold strikedOut={Boolean(prestationsPricesBeforeModification) && prestations.length === 0}>
        {title}
      </Text.MDBold>
      <PrestationsList>
        {shown.map((prestation, index) => (
          <PrestationItem
            key={prestation}
            prestation={found[index]}
            price={prestationsPrices[prestation] ?? pricesBefore[prestation]}
            isPreviousPrestation={index < removed.length}
          />
        ))}
      </PrestationsList>
    </CategoryLine>
  );
}
