/*
 * Draws one hour of the grid as a checkbox with its time, an optional surcharge and at most one
 * pro icon. The props decide everything: getHourAppearance turns the choice flags and the presence
 * of a pro into a gradient, and a press reports the time and two flags to the parent. The cell
 * keeps no selection of its own, so it looks different only once the parent passes new props.
 */
import { formatProNames } from '@tolvik/common/pros/proNames';
import type { ProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Press } from '@/ui/buttons/Press';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { Text } from '@/ui/typography/Text';
import { AvailableProIcon } from '../shared/appointment/AvailableProIcon';
import { getHourAppearance } from './hourAppearance';
import { HOUR_FRAME_WIDTH, HOUR_HEIGHT, HOUR_MARGIN } from './hourGrid';
import { NearProIcon } from './NearProIcon';

const t = translate('appointment.hour.legends');

const RADIUS = 8;

/**
 * Carries what the cell knew when it was pressed, so the handler needn't look up the hour again.
 */
export type HourPress = { time: string; isDisabled: boolean; hasNearPro: boolean };

type HourProps = {
  /** "HH:mm" */
  time: string;
  width: number;
  isPrimary: boolean;
  isSecondary: boolean;
  /**
   * The time of the booking being changed. Unlike isDisabled, it really stops presses.
   */
  isPreviousPrimary: boolean;
  /** None of the wanted pros is available: a press asks whether other pros may come. */
  isDisabled: boolean;
  availablePros: readonly ProAccount[];
  nearPros: readonly ProAccount[];
  surcharge: string | null;
  onHourPress: (press: HourPress) => void;
};

/**
 * The frame is the gradient showing through the padding of `fill` around the white `background`.
 * When the hour is filled, `filled` makes that inner layer transparent and the gradient covers the
 * whole cell. The inner radius is smaller by the frame width, which keeps the two curves parallel.
 */
const styles = StyleSheet.create({
  hour: {
    minHeight: HOUR_HEIGHT,
    margin: HOUR_MARGIN,
    borderRadius: RADIUS,
    backgroundColor: colors.white100,
    ...boxShadow.small,
  },
  fill: { flexGrow: 1, padding: HOUR_FRAME_WIDTH, borderRadius: RADIUS },
  background: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS - HOUR_FRAME_WIDTH,
    backgroundColor: colors.white100,
  },
  filled: { backgroundColor: colors.transparent },
  // Keeps the hour in the middle. Enlarged texts have no room for this.
  surcharge: { position: 'absolute', bottom: 0 },
  availablePro: { position: 'absolute', right: -2, bottom: -2 },
  nearPro: { position: 'absolute', right: -4, bottom: -4 },
});

/**
 * memo compares props by reference, so a cell skips a render only if the pro arrays and
 * onHourPress are the same objects as before. An inline handler in the parent would render every
 * cell again.
 */
export const Hour = memo(function Hour({
  time,
  width,
  isPrimary,
  isSecondary,
  isPreviousPrimary,
  isDisabled,
  availablePros,
  nearPros,
  surcharge,
  onHourPress,
}: HourProps) {
  // At a scale of 1 or less the surcharge is placed over the bottom edge. At 1.3, for instance, it
  // stays in the flow under the time, and the cell can grow because its height is only a minimum.
  const { fontScale } = useWindowDimensions();
  const hasNearPro = nearPros.length > 0;
  const hasAvailablePro = availablePros.length > 0;
  const { fill, isFilled } = getHourAppearance({
    isPrimary,
    isSecondary,
    isPreviousPrimary,
    hasPro: hasNearPro || hasAvailablePro,
  });
  // An hour without a wanted pro is announced as disabled but still reacts to a press, since only
  // `aria-disabled` is set for it. Nearby pros take precedence for the icon: with both kinds
  // present, only NearProIcon is drawn.
  return (
    <Press
      role="checkbox"
      aria-disabled={isPreviousPrimary || isDisabled}
      {...getAriaSelectedProps('checkbox', isPrimary || isSecondary)}
      // `undefined` instead of `false`, because `disabled={false}` would override `aria-disabled`.
      disabled={isPreviousPrimary || undefined}
      onPress={() => onHourPress({ time, isDisabled, hasNearPro })}
      style={[styles.hour, { width }]}
    >
      <Gradient colors={fill} style={styles.fill} testID={`gradient-hour-${time}`}>
        <View style={[styles.background, isFilled && styles.filled]} testID={`background-hour-${time}`}>
          <Text.MDMedium color={isFilled ? colors.white100 : colors.ink100}>{time}</Text.MDMedium>
          {surcharge ? (
            <Text.XSBold
              color={isFilled ? colors.white100 : colors.ink50}
              style={fontScale <= 1 && styles.surcharge}
            >
              {surcharge}
            </Text.XSBold>
          ) : null}
          {hasNearPro ? (
            <NearProIcon
              width={17}
              height={15}
              label={t('.nearby_pros_with_name', { names: formatProNames(nearPros), time })}
              style={styles.nearPro}
            />
          ) : null}
          {hasAvailablePro && !hasNearPro ? (
            <AvailableProIcon
              size={12}
              label={t('.available_pros_with_name', { names: formatProNames(availablePros), time })}
              style={styles.availablePro}
            />
          ) : null}
        </View>
      </Gradient>
    </Press>
  );
});
