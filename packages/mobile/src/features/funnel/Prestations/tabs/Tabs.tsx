import { toPascalCase } from '@tolvik/common/format/text';
import { createContext, type ReactNode, type RefObject, use, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/config/device';
import { NOOP } from '@/core/config/noop';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { cs } from '@/ui/tokens/styles';
import { Text } from '@/ui/typography/Text';
import { useScrollSpy } from './useScrollSpy';

const BAR_HEIGHT = 3;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    backgroundColor: colors.background,
    borderBottomWidth: 1,
    borderBottomColor: colors.ink20,
  },
  header: { flex: 1, justifyContent: 'space-between', alignItems: 'center' },
  title: { flexGrow: 1, paddingVertical: 10, paddingHorizontal: 5 },
  bar: { width: '80%', height: BAR_HEIGHT, borderRadius: BAR_HEIGHT },
  active: { backgroundColor: colors.primary100 },
});

type TabsValue = {
  activeIndex?: number;
  /** Scrolls to the section of a tab. */
  onSectionChange: (index: number) => void;
  /** Kept in a ref, so that measuring causes no re-render. */
  tabHeadersHeight?: RefObject<number>;
  onSectionLayout: (index: number, top: number) => void;
};

const TabsContext = createContext<TabsValue>({ onSectionChange: NOOP, onSectionLayout: NOOP });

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

export function TabPane({ index, children }: { index: number; children: ReactNode }) {
  const { onSectionLayout } = use(TabsContext);
  return <View onLayout={({ nativeEvent }) => onSectionLayout(index, nativeEvent.layout.y)}>{children}</View>;
}

export function TabHeaders({ children }: { children: ReactNode }) {
  const { tabHeadersHeight } = use(TabsContext);
  return (
    <View
      role="tablist"
      style={styles.row}
      onLayout={({ nativeEvent }) => {
        if (tabHeadersHeight) tabHeadersHeight.current = nativeEvent.layout.height;
      }}
    >
      {children}
    </View>
  );
}

export function TabHeader({ title, index }: { title: string; index: number }) {
  const { activeIndex, onSectionChange } = use(TabsContext);
  const isActive = index === activeIndex;
  return (
    <Press
      // iOS has no role for tabs.
      role={isIOS() ? 'button' : 'tab'}
      aria-selected={isActive}
      onPress={() => onSectionChange(index)}
      style={styles.header}
      testID={`tabHeader-${toPascalCase(title)}`}
    >
      <Text.SMBold
        centered
        // The titles share one row.
        maxFontSizeMultiplier={1.4}
        color={isActive ? colors.primary100 : colors.ink100}
        style={styles.title}
      >
        {title}
      </Text.SMBold>
      <View style={[styles.bar, isActive && styles.active]} />
    </Press>
  );
}
