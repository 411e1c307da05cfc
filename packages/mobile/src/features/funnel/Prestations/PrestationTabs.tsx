import type { Prestation, Subcategory } from '@tolvik/common/catalogue/types';
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { SubcategoryHeader } from './SubcategoryHeader';
import { TabHeader, TabHeaders, TabPane, Tabs } from './tabs/Tabs';

const STEP = 15;

/**
 * The number of rows of a long list to render. It grows in transitions, so that the first
 * rows appear at once and taps are not delayed.
 */
const useRenderedRowCount = (total: number) => {
  const [count, setCount] = useState(STEP);
  useEffect(() => {
    if (count < total) startTransition(() => setCount(count + STEP));
  }, [count, total]);
  return count;
};

type PrestationTabsProps = {
  header?: ReactNode;
  subcategories: Subcategory[];
  renderRow: (prestation: Prestation, index: number) => ReactNode;
};

/** All services in one scrolled list, with a tab for each subcategory. */
export function PrestationTabs({ header, subcategories, renderRow }: PrestationTabsProps) {
  const count = useRenderedRowCount(
    subcategories.reduce((sum, { prestations }) => sum + prestations.length, 0),
  );
  let previousCount = 0;
  const panes = subcategories.map((subcategory) => {
    const shown = subcategory.prestations.slice(0, Math.max(0, count - previousCount));
    previousCount += subcategory.prestations.length;
    return { subcategory, shown };
  });
  return (
    <Tabs header={header} initialIndex={0}>
      <TabHeaders>
        {subcategories.map(({ reference, title }, index) => (
          <TabHeader key={reference} title={title} index={index} />
        ))}
      </TabHeaders>
      {panes.map(({ subcategory, shown }, index) => (
        <TabPane key={subcategory.reference} index={index}>
          <SubcategoryHeader subcategory={subcategory} />
          {shown.map(renderRow)}
        </TabPane>
      ))}
    </Tabs>
  );
}
