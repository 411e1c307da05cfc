import { getCategoryCount } from '@tolvik/common/catalogue/basketContent';
import type { BasketContent, UniverseCategory } from '@tolvik/common/catalogue/types';
import { formatOrdinal } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.prestations.titles.new_catalog');

type Person = {
  basketContent: BasketContent;
  currentCategoryIndex: number;
  universeCategory: UniverseCategory;
};

/** Adds the number of the person if several persons book the same kind of service. */
export const getPrestationsScreenTitle = ({
  basketContent,
  currentCategoryIndex,
  universeCategory: { reference, title },
}: Person) => {
  const category = title.toLocaleLowerCase();
  if (getCategoryCount(basketContent, reference) < 2) return t('.default', { category });
  const rank = getCategoryCount(basketContent.slice(0, currentCategoryIndex + 1), reference);
  return t('.with_customer_number', { category, customer_number: formatOrdinal(rank) });
};
