/*
 * Turns the enabled subcategories of a category into service rows, and finds the price and the
 * booked reference for each row. Tabs and the plain list share renderRow, so a service looks and
 * behaves the same in both.
 */
import { getEnabledSubcategories, getPrestationsFlatList } from '@tolvik/common/catalogue/enabledPrestations';
import { getPrestationPrices } from '@tolvik/common/catalogue/prestationRow';
import type { Prestation, UniverseCategory } from '@tolvik/common/catalogue/types';
import type { PricesByPrestation } from '@tolvik/common/pricing/types';
import type { JSX } from 'react';
import { FlatList } from 'react-native';
import { cs } from '@/ui/tokens/styles';
import { PrestationRow } from './PrestationRow';
import { PrestationTabs } from './PrestationTabs';

type PrestationsListProps = {
  /** Shown above the services, and scrolls with them. */
  header?: JSX.Element;
  category: UniverseCategory;
  /** The prestations chosen for this person. */
  selected: string[];
  prices: PricesByPrestation;
  hasOrWantsMembership?: boolean;
  addOrRemovePrestation: (reference: string, isBonus?: boolean) => void;
  openDurationModal: (prestation: Prestation) => void;
};

/** The services of a category, with tabs if there are several subcategories. */
export function PrestationsList({
  header,
  category,
  selected,
  prices,
  hasOrWantsMembership = false,
  ...actions
}: PrestationsListProps) {
  const subcategories = getEnabledSubcategories(category.subcategories);

  // A service with durations is matched by their references, not by its own: with kinds "a" and
  // "b" and "b" in the basket, the result is "b". Undefined means not chosen, which the row relies
  // on.
  const findSelected = ({ kinds, reference }: Prestation) =>
    (kinds?.map((kind) => kind.reference) ?? [reference]).find((booked) => selected.includes(booked));

  // The tabs restart the index in each pane, so the first row under every tab has no line above
  // it.
  const renderRow = (prestation: Prestation, index: number) => (
    <PrestationRow
      {...actions}
      key={prestation.reference}
      prestation={prestation}
      price={getPrestationPrices(prestation, prices)}
      selected={findSelected(prestation)}
      isFirst={index === 0}
      hasOrWantsMembership={hasOrWantsMembership}
    />
  );

  if (subcategories.length > 1)
    return <PrestationTabs header={header} subcategories={subcategories} renderRow={renderRow} />;
  // Also used when there is no enabled subcategory; the header is still shown then.
  return (
    <FlatList
      ListHeaderComponent={header}
      data={getPrestationsFlatList(subcategories)}
      keyExtractor={({ reference }) => reference}
      renderItem={({ item, index }) => renderRow(item, index)}
      style={cs.container}
    />
  );
}
