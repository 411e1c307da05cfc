/*
 * Lays out the durations as radio cards in rows of equal cells. The cell width is computed from
 * the window and the font size, and the cards report the chosen minutes to the parent, which
 * passes the selection back in.
 */
import type { PrestationDuration } from '@tolvik/common/catalogue/types';
import { formatDuration } from '@tolvik/common/format/quantities';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PADDING_BY_SIZE, SelectableCard, SelectableCardText } from '@/ui/choices/SelectableCard';
import { getCellWidth } from '@/ui/layout/getCellWidth';

const NUMBER_OF_COLUMNS = 3;
/**
 * Taken off on both sides: a window of 360 leaves 320 for a row. It has to match the real margin
 * around the grid.
 */
const SCREEN_MARGIN = 20;
const GAP = 10;
/** The width of the widest duration, such as "4h30". */
const TEXT_WIDTH = 38;

type DurationGridProps = {
  /**
   * Shown in the given order. Each duration is also the React key, so it must not occur twice.
   */
  durations: PrestationDuration[];
  /**
   * In minutes, such as 150 for "2h30". Null selects no card.
   */
  selected: number | null;
  onSelect: (minutes: number) => void;
  label: string;
  testID: string;
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginBottom: 25 },
});

export function DurationGrid({ durations, selected, onSelect, label, testID }: DurationGridProps) {
  const { width, fontScale } = useWindowDimensions();
  // The text grows with the font setting but the padding doesn't: at a scale of 1.5 the text needs
  // 38 * 1.5 = 57, plus the padding on both sides.
  const cellWidth = getCellWidth({
    rowWidth: width - 2 * SCREEN_MARGIN,
    columns: NUMBER_OF_COLUMNS,
    minWidth: TEXT_WIDTH * fontScale + 2 * PADDING_BY_SIZE.md,
    gap: GAP,
  });
  return (
    <View
      role="radiogroup"
      aria-label={label}
      // TalkBack would read the label after the title, which says the same.
      importantForAccessibility="no"
      style={styles.grid}
      testID={testID}
    >
      {durations.map(({ duration }) => (
        <View key={duration} style={{ width: cellWidth }}>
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
