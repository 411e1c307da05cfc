import { type ReactNode, useMemo } from 'react';
import { ScrollView } from 'react-native';
import { cs } from '@/ui/tokens/styles';
import { TabsContext } from './TabsContext';
import { useScrollSpy } from './useScrollSpy';

const STICKY_HEADER_INDICES = [0];

type TabsProps = {
  initialIndex: number;
  /** The sticky headers, then one pane for each of them. */
  children: ReactNode;
};

export function Tabs({ initialIndex, children }: TabsProps) {
  const { scroll, activeIndex, onSectionChange, tabHeadersHeight, onSectionLayout } =
    useScrollSpy(initialIndex);
  const tabs = useMemo(
    () => ({ activeIndex, onSectionChange, tabHeadersHeight, onSectionLayout }),
    [activeIndex, onSectionChange, tabHeadersHeight, onSectionLayout],
  );
  return (
    <TabsContext value={tabs}>
      <ScrollView {...scroll} stickyHeaderIndices={STICKY_HEADER_INDICES} style={cs.container}>
        {children}
      </ScrollView>
    </TabsContext>
  );
}
