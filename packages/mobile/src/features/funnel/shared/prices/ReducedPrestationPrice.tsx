import type { ComponentType } from 'react';
import { colors } from '@/ui/tokens/colors';
import type { StandardTextProps } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';

/** How a price is written beside the text around it. */
export type PriceTexts = {
  /** Of the price that is not to be paid, or has no reduction. */
  color?: string;
  reducedPriceText?: ComponentType<StandardTextProps>;
  standardPriceText?: ComponentType<StandardTextProps>;
};

type ReducedPrestationPriceProps = PriceTexts & {
  formattedStandardPrice: string;
  formattedReducedPrice: string;
};

/** What is to pay, then what it would have been. */
export const ReducedPrestationPrice = ({
  formattedStandardPrice,
  formattedReducedPrice,
  color,
  reducedPriceText: ReducedPriceText = Text.SMBold,
  standardPriceText: StandardPriceText = Text.SM,
}: ReducedPrestationPriceProps) => (
  <StandardPriceText>
    <ReducedPriceText color={colors.pink120}>{formattedReducedPrice}</ReducedPriceText>{' '}
    <StandardPriceText color={color} strikedOut>
      {formattedStandardPrice}
    </StandardPriceText>
  </StandardPriceText>
);
