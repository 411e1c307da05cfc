/*
 * Draws a day as a pressable card, in a grid or in a row, and reports the press with its date. The
 * card holds a colored frame around a white content box, with a pro icon on the corner and the
 * number of chosen times on the lower edge. Width follows the window and the font scale, and the
 * frame color follows selection first and available pros second.
 */
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { capitalize } from '@tolvik/common/format/capitalize';
import { formatProNames } from '@tolvik/common/pros/proNames';
import type { ProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Card } from '@/ui/cards/Card';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { AVAILABLE_PRO_COLOR, AvailableProIcon } from './AvailableProIcon';
import { SlotCounter } from './SlotCounter';

const t = translate('appointment.day.legends');

/** The width of a day in a row of days. */
export const getSmallDayWidth = (fontScale: number) => 112 * Math.max(fontScale, 1);

/**
 * Compared with the window width divided by the font scale. At 360 and scale 1, 360 is enough and
 * a day gets 180 - 24 = 156. At scale 2 only 180 remain, so a day takes the whole row: 360 - 32 =
 * 328.
 */
const MIN_WIDTH_FOR_TWO_DAYS = 240;
/** With enlarged texts, two days may not fit side by side. */
const getDayWidth = (windowWidth: number, fontScale: number) =>
  windowWidth / fontScale < MIN_WIDTH_FOR_TWO_DAYS ? windowWidth - 32 : Math.floor(windowWidth / 2) - 24;

/**
 * Also subtracted from the outer radius: 12 - 3 = 9 for the content keeps both curves parallel.
 */
const FRAME_WIDTH = 3;
const RADIUS = 12;

export type DayProps = {
  day: DateTime;
  title: string;
  subtitle: string;
  isSelected?: boolean;
  /** The number of chosen times on this day. */
  count?: number;
  /**
   * Should keep its identity between renders, since a new function makes the memoized day render
   * again.
   */
  onDayPress: (press: { selectedDay: DateTime }) => void;
  /** For a row of days instead of a grid. */
  isSmall?: boolean;
  availablePros?: readonly ProAccount[];
};

const styles = StyleSheet.create({
  // Stretches to the height of the card beside it, whose text may wrap.
  card: { flexGrow: 1 },
  frame: { flexGrow: 1, padding: FRAME_WIDTH, borderRadius: RADIUS },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    paddingVertical: 18,
    borderRadius: RADIUS - FRAME_WIDTH,
    backgroundColor: colors.white100,
  },
  // No side padding, so that "Sam. 28 sept." fits on one line.
  smallContent: { paddingVertical: 12, paddingHorizontal: 0 },
  pros: { position: 'absolute', right: -2, bottom: -2 },
  counter: { position: 'absolute', alignSelf: 'center', bottom: -12 },
  smallCounter: { bottom: -10 },
});

/**
 * Shared, so that a day without pros gets the same array on each render.
 */
const NO_PROS: readonly ProAccount[] = [];

const getProsLegend = (pros: readonly ProAccount[]) =>
  t('.available_pros_with_name', {
    names: formatProNames(pros),
  });

/**
 * Selection wins over pros: a selected day passes no color and leaves the choice to Gradient, even
 * if pros are available. The white frame of a plain day can't be seen but takes up the same 3
 * points, so the content doesn't move when the state changes.
 */
const getFrameColor = (isSelected: boolean, hasPros: boolean) => {
  if (isSelected) return undefined;
  return hasPros ? AVAILABLE_PRO_COLOR : colors.white100;
};

export const Day = memo(function Day({
  day,
  title,
  subtitle,
  isSelected = false,
  count = 0,
  onDayPress,
  isSmall = false,
  availablePros = NO_PROS,
}: DayProps) {
  const { width, fontScale } = useWindowDimensions();
  // Guards the icon and its legend, so names are formatted only for a list that isn't empty.
  const hasPros = availablePros.length > 0;
  return (
    <Card
      onPress={() => onDayPress({ selectedDay: day })}
      selected={isSelected}
      accessibilityRole={isSmall ? 'radio' : 'button'}
      style={[styles.card, { width: isSmall ? getSmallDayWidth(fontScale) : getDayWidth(width, fontScale) }]}
    >
      <Gradient colors={getFrameColor(isSelected, hasPros)} style={styles.frame}>
        <View style={[styles.content, isSmall && styles.smallContent]}>
          <Title.SM centered>{title}</Title.SM>
          <Text.MDMedium centered color={colors.ink50}>
            {capitalize(subtitle)}
          </Text.MDMedium>
          {hasPros ? (
            <AvailableProIcon size={16} label={getProsLegend(availablePros)} style={styles.pros} />
          ) : null}
        </View>
      </Gradient>
      {count > 0 ? (
        <SlotCounter count={count} style={[styles.counter, isSmall && styles.smallCounter]} />
      ) : null}
    </Card>
  );
});
