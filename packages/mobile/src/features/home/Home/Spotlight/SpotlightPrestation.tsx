import { findUniverse } from '@tolvik/common/catalogue/findPrestation';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Prestation } from '@tolvik/common/catalogue/types';
import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { minimumPrice } from '@tolvik/common/pricing/priceByZone';
import { getPriceAfterTax } from '@tolvik/common/pricing/taxCredit';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getUniversesSelector } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { useIsEligibleForInstantTaxCreditCleaning } from '@/features/membership/shared/taxCredit/useIsEligibleForInstantTaxCredit';
import { trackSpotlight } from '@/integrations/tracking/events/home';
import { CARD_RADIUS, Card } from '@/ui/cards/Card';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.home.spotlight_prestations');

type PriceOptions = { isHourly: boolean; hasTaxCredit: boolean };

/** The lowest price of the prestation in any zone. */
const getSpotlightPrice = (
  { prices }: Pick<Prestation, 'prices'>,
  { isHourly, hasTaxCredit }: PriceOptions,
) => {
  const price = minimumPrice(prices);
  if (hasTaxCredit)
    return t('.price_after_tax_credit', {
      totalPrice: formatPricePerHour(price),
      totalPriceTaxCredit: formatPricePerHour(getPriceAfterTax(price)),
    });
  return t('.from', { price: isHourly ? formatPricePerHour(price) : formatPrice(price) });
};

const styles = StyleSheet.create({
  card: { width: 300 },
  picture: {
    height: 220,
    borderTopLeftRadius: CARD_RADIUS,
    borderTopRightRadius: CARD_RADIUS,
    backgroundColor: colors.ink20,
  },
  body: { padding: 20 },
});

type SpotlightPrestationProps = {
  spotlightPrestation: Prestation;
  onPrestationPress: (universeRef: UniverseReference) => void;
  style?: StyleProp<ViewStyle>;
};

export const SpotlightPrestation = memo(function SpotlightPrestation({
  spotlightPrestation,
  onPrestationPress,
  style,
}: SpotlightPrestationProps) {
  const { reference, title, image_url } = spotlightPrestation;
  const universe = useAppSelector((state) => findUniverse(reference, getUniversesSelector(state))?.reference);
  const hasTaxCredit = useIsEligibleForInstantTaxCreditCleaning({ universe: universe ?? '' });
  const press = () => {
    if (universe) onPrestationPress(universe);
    trackSpotlight({ screen: 'Home', prestationRef: reference });
  };
  return (
    <Card onPress={press} style={[styles.card, style]}>
      {/* With `alt`, TalkBack would stop a second time at the picture. */}
      <Image source={{ uri: image_url }} aria-label={`spotlight ${title}`} style={styles.picture} />
      <View style={styles.body}>
        <Text.MDBold>{title}</Text.MDBold>
        <Text.SM>
          {getSpotlightPrice(spotlightPrestation, {
            isHourly: isHourlyBasedReference(universe),
            hasTaxCredit,
          })}
        </Text.SM>
      </View>
    </Card>
  );
});
