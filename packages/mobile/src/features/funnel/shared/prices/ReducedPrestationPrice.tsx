import type { ComponentType } from 'react';
import { colors } from '@/ui/tokens/colors';
import type { StandardTextProps } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';
import { getPriceLabelProps } from './getPriceLabelProps';

/** Text styles that match the surrounding text. */
export type PriceTexts = {
  /** The colour of a struck-out price, or of a price without reduction. */
  color?: string;
  reducedPriceText?: ComponentType<StandardTextProps>;
  standardPriceText?: ComponentType<StandardTextProps>;
};

type ReducedPrestationPriceProps = PriceTexts & {
  formattedStandardPrice: string;
  formattedReducedPrice: string;
};

/** The reduced price, followed by the struck-out standard price. */
export const ReducedPrestationPrice = ({
  formattedStandardPrice,
  formattedReducedPrice,
  color,
  reducedPriceText: ReducedPriceText = Text.SMBold,
  standardPriceText: StandardPriceText = Text.SM,
}: ReducedPrestationPriceProps) => (
  <StandardPriceText {...getPriceLabelProps(formattedReducedPrice, formattedStandardPrice)}>
    <ReducedPriceText color={colors.pink120}>{formattedReducedPrice}</ReducedPriceText>{' '}
    <StandardPriceText color={color} strikedOut>
      {formattedStandardPrice}
    </StandardPriceText>
  </StandardPriceText>
);
