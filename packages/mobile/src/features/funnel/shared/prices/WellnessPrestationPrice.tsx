import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getPriceLabelProps } from './getPriceLabelProps';
import { getShownPrices } from './getShownPrices';
import { type PriceTexts, ReducedPrestationPrice } from './ReducedPrestationPrice';

const t = translate('prices');

type WellnessPrestationPriceProps = PriceTexts & {
  priceStandard: number;
  /** The price in combination with other booked services. */
  priceReduced: number;
  priceMembership?: number;
  priceMembershipReduced?: number;
  /** The service has several durations with different prices. */
  isRange?: boolean;
  hasOrWantsMembership: boolean;
};

export const WellnessPrestationPrice = memo(function WellnessPrestationPrice({
  priceStandard,
  priceReduced,
  priceMembership,
  priceMembershipReduced,
  isRange = false,
  hasOrWantsMembership,
  ...texts
}: WellnessPrestationPriceProps) {
  const { price, previous, isLowest } = getShownPrices(
    {
      standard: priceStandard,
      reduced: priceReduced,
      membership: priceMembership,
      membershipReduced: priceMembershipReduced,
    },
    isRange,
    hasOrWantsMembership,
  );
  const {
    color,
    reducedPriceText: ReducedPriceText = Text.SMBold,
    standardPriceText: StandardPriceText = Text.SM,
  } = texts;
  const formatted = formatPrice(price);

  if (previous === undefined)
    return (
      <StandardPriceText color={color}>
        {isLowest ? t('.from_price', { price: formatted }) : formatted}
      </StandardPriceText>
    );
  if (!isLowest)
    return (
      <ReducedPrestationPrice
        {...texts}
        formattedStandardPrice={formatPrice(previous)}
        formattedReducedPrice={formatted}
      />
    );
  return (
    <StandardPriceText
      {...getPriceLabelProps(t('.from_price', { price: formatted }), formatPrice(previous))}
      color={color}
    >
      {t('.from_price_without_price')}{' '}
      <StandardPriceText color={color} strikedOut>
        {formatPrice(previous)}
      </StandardPriceText>{' '}
      <ReducedPriceText color={colors.pink120}>{formatted}</ReducedPriceText>
    </StandardPriceText>
  );
});
