import type { ComparedBasketCategory } from '@tolvik/common/basket/comparedCategories';
import { getBasketCategoryPrestationsList } from '@tolvik/common/catalogue/findPrestation';
import type { Universe } from '@tolvik/common/catalogue/types';
import type { BasketCategoryWithPrices } from '@tolvik/common/pricing/types';
import { Text } from '@/ui/typography/Text';
import { CategoryLine, PrestationsList } from '../lines/containers';
import { PrestationItem } from './PrestationItem';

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
