import { toPascalCase } from '@tolvik/common/format/text';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/config/device';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { TabsContext } from './TabsContext';

const BAR_HEIGHT = 3;

const styles = StyleSheet.create({
  header: { flex: 1, justifyContent: 'space-between', alignItems: 'center' },
  title: { flexGrow: 1, paddingVertical: 10, paddingHorizontal: 5 },
  bar: { width: '80%', height: BAR_HEIGHT, borderRadius: BAR_HEIGHT },
  active: { backgroundColor: colors.primary100 },
});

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
