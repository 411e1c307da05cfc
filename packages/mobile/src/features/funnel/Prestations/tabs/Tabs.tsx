import { type ReactNode, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { cs } from '@/ui/tokens/styles';
import { TabsContext } from './TabsContext';
import { useScrollSpy } from './useScrollSpy';

/** The tabs, after the header. */
const STICKY_HEADER_INDICES = [1];

type TabsProps = {
  initialIndex: number;
  /** Shown above the tabs. */
  header?: ReactNode;
  /** The sticky headers, then one pane for each of them. */
  children: ReactNode;
};

export function Tabs({ initialIndex, header, children }: TabsProps) {
  const { scroll, activeIndex, onSectionChange, tabHeadersHeight, onSectionLayout } =
    useScrollSpy(initialIndex);
  const tabs = useMemo(
    () => ({ activeIndex, onSectionChange, tabHeadersHeight, onSectionLayout }),
    [activeIndex, onSectionChange, tabHeadersHeight, onSectionLayout],
  );
  return (
    <TabsContext value={tabs}>
      <ScrollView {...scroll} stickyHeaderIndices={STICKY_HEADER_INDICES} style={cs.container}>
        <View>{header}</View>
        {children}
      </ScrollView>
    </TabsContext>
  );
}
