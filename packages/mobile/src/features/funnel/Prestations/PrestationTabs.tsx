import type { Prestation, Subcategory } from '@tolvik/common/catalogue/types';
import type { ReactNode } from 'react';
import { SubcategoryHeader } from './SubcategoryHeader';
import { TabHeader } from './tabs/TabHeader';
import { TabHeaders } from './tabs/TabHeaders';
import { TabPane } from './tabs/TabPane';
import { Tabs } from './tabs/Tabs';
import { useRenderedRowCount } from './useRenderedRowCount';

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
