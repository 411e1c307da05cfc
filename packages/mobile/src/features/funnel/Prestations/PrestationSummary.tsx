import { getFormattedPrestationDuration } from '@tolvik/common/catalogue/prestationRow';
import type { Prestation } from '@tolvik/common/catalogue/types';
import type { PrestationPrice } from '@tolvik/common/pricing/types';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/ui/cards/Label';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getHighlights } from '../getHighlights';
import { WellnessPrestationPrice } from '../shared/prices/WellnessPrestationPrice';
import { BulletSeparator } from './BulletSeparator';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
});

type PrestationSummaryProps = {
  prestation: Prestation;
  price?: PrestationPrice;
  isRange: boolean;
  hasOrWantsMembership: boolean;
};

/** Its price, its length and what makes it stand out, on one line as long as they fit. */
export function PrestationSummary({ prestation, price, ...display }: PrestationSummaryProps) {
  const duration = getFormattedPrestationDuration(prestation);
  return (
    <View style={styles.line}>
      {price ? (
        <WellnessPrestationPrice
          {...display}
          color={colors.ink50}
          priceStandard={price.standard}
          priceReduced={price.reduced}
          priceMembership={price.membership}
          priceMembershipReduced={price.membershipReduced}
        />
      ) : null}
      {price && duration ? <BulletSeparator /> : null}
      {duration ? <Text.SM color={colors.ink50}>{duration}</Text.SM> : null}
      {getHighlights(prestation).map((label) => (
        <View key={label} style={styles.line}>
          {price || duration ? <BulletSeparator /> : null}
          <Label backgroundColor="yellow100" size="xs">
            {label}
          </Label>
        </View>
      ))}
    </View>
  );
}
