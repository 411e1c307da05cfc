import type { PrestationDuration } from '@tolvik/common/catalogue/types';
import { formatDuration } from '@tolvik/common/format/quantities';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SelectableCard } from '@/ui/choices/SelectableCard';
import { SelectableCardText } from '@/ui/choices/SelectableCardText';

const NUMBER_OF_COLUMNS = 3;
const SCREEN_MARGIN = 20;
const GAP = 5;

type DurationGridProps = {
  durations: PrestationDuration[];
  selected: number | null;
  onSelect: (minutes: number) => void;
  label: string;
  testID: string;
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP, marginBottom: 20 },
  cell: { margin: GAP },
});

/**
 * The outer cards line up with the margins of the screen. Rounded down: if the widths added
 * up to more than the row, the last card would wrap to the next row.
 */
const getCellWidth = (screenWidth: number) =>
  Math.floor((screenWidth - 2 * SCREEN_MARGIN + 2 * GAP) / NUMBER_OF_COLUMNS) - 2 * GAP;

export function DurationGrid({ durations, selected, onSelect, label, testID }: DurationGridProps) {
  const { width } = useWindowDimensions();
  return (
    <View role="radiogroup" aria-label={label} style={styles.grid} testID={testID}>
      {durations.map(({ duration }) => (
        <View key={duration} style={[styles.cell, { width: getCellWidth(width) }]}>
          <SelectableCard
            value={duration}
            isSelected={duration === selected}
            onPress={onSelect}
            hasFullWidth
            accessibilityLabel={formatDuration(duration)}
            accessibilityRole="radio"
          >
            <SelectableCardText text={formatDuration(duration)} />
          </SelectableCard>
        </View>
      ))}
    </View>
  );
}
