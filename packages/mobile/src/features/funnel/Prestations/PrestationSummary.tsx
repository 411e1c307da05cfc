/*
 * Lines up the price, the duration and the highlight labels of a service, with bullets between
 * them that disappear wherever a line begins. It first builds a list of parts, with null for
 * missing ones, then wraps each remaining part together with its own bullet. The frame clips
 * whatever sticks out on the left.
 */
import { getFormattedPrestationDuration } from '@tolvik/common/catalogue/prestationRow';
import type { Prestation } from '@tolvik/common/catalogue/types';
import type { PrestationPrice } from '@tolvik/common/pricing/types';
import { Children } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/ui/cards/Label';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getHighlights } from '../getHighlights';
import { WellnessPrestationPrice } from '../shared/prices/WellnessPrestationPrice';

/**
 * A bullet with its margins takes up 5 + 5 + 5 = 15 points, and the parts container is shifted
 * left by the same amount. Changing a size in only one of the two places would cut into the text
 * or leave bullets visible at the start of a line.
 */
const BULLET_SIZE = 5;
const GAP = 5;

const styles = StyleSheet.create({
  // Each part starts with a bullet. At the start of a line, the bullet lies outside the frame and is cut off.
  frame: { overflow: 'hidden' },
  parts: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -(GAP + BULLET_SIZE + GAP) },
  part: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  bullet: {
    width: BULLET_SIZE,
    height: BULLET_SIZE,
    marginHorizontal: GAP,
    borderRadius: BULLET_SIZE / 2,
    backgroundColor: colors.ink50,
  },
  content: { flexShrink: 1 },
});

type PrestationSummaryProps = {
  prestation: Prestation;
  price?: PrestationPrice;
  isRange: boolean;
  hasOrWantsMembership: boolean;
};

/** The price, the duration and the labels of a service. They wrap if they don't fit on one line. */
export function PrestationSummary({ prestation, price, ...display }: PrestationSummaryProps) {
  const duration = getFormattedPrestationDuration(prestation);
  // The keys only need to be unique within this list, so getHighlights must not return the same
  // label twice.
  const parts = [
    price ? (
      <WellnessPrestationPrice
        key="price"
        {...display}
        color={colors.ink50}
        priceStandard={price.standard}
        priceReduced={price.reduced}
        priceMembership={price.membership}
        priceMembershipReduced={price.membershipReduced}
      />
    ) : null,
    duration ? (
      <Text.SM key="duration" color={colors.ink50}>
        {duration}
      </Text.SM>
    ) : null,
    ...getHighlights(prestation).map((label) => (
      <Label key={label} backgroundColor="yellow100" size="xs">
        {label}
      </Label>
    )),
  ];
  // Null parts are skipped before the wrapper is added, since a wrapper without content would
  // leave a stray bullet.
  return (
    <View style={styles.frame}>
      <View style={styles.parts}>
        {Children.map(parts, (part) =>
          part ? (
            <View style={styles.part}>
              <View style={styles.bullet} />
              <View style={styles.content}>{part}</View>
            </View>
          ) : null,
        )}
      </View>
    </View>
  );
}
