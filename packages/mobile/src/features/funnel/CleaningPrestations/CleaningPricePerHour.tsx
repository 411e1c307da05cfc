/*
 * Shows the hourly price in a standard or a member form, each followed by the amount after the tax
 * credit if there is one. The standard form reads the `user_` fields, while the member form sets
 * `member_price` against `user_price`.
 */
import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { formatPricePerHour } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { ReducedPrestationPrice } from '../shared/prices/ReducedPrestationPrice';

const t = translate('screens.cleaning_prestations');

type CleaningPricePerHourProps = Pick<CleaningPrestation, 'pricing'> & { hasOrWantsMembership: boolean };

/**
 * Equal prices are shown once, as there is no reduction to point out. With a user price of 990 and
 * a member price of 900, 900 becomes the reduced price and 990 the standard one.
 */
const PriceForMember = ({ pricing: { user_price, member_price } }: Pick<CleaningPrestation, 'pricing'>) =>
  user_price === member_price ? (
    <Text.SMBold color={colors.pink120}>{formatPricePerHour(user_price)}</Text.SMBold>
  ) : (
    <ReducedPrestationPrice
      formattedReducedPrice={formatPricePerHour(member_price)}
      formattedStandardPrice={formatPricePerHour(user_price)}
      color={colors.ink50}
    />
  );

/** The hourly price, before and after the tax credit. */
export const CleaningPricePerHour = ({ pricing, hasOrWantsMembership }: CleaningPricePerHourProps) => {
  // Decided on the user prices for members as well: 990 and 495 mean a credit, two equal amounts
  // mean none.
  const hasTaxCredit = pricing.user_price_after_tax < pricing.user_price;
  if (!hasOrWantsMembership)
    return (
      <>
        <Text.SMMedium>{formatPricePerHour(pricing.user_price)}</Text.SMMedium>
        {hasTaxCredit ? (
          <Text.SMMedium>
            {t('.price_after_tax_credit', {
              priceTaxCreditPerHour: formatPricePerHour(pricing.user_price_after_tax),
            })}
          </Text.SMMedium>
        ) : null}
      </>
    );
  // The amount stands outside the translated text here, because only the amount is bold and
  // coloured.
  return (
    <>
      <PriceForMember pricing={pricing} />
      {hasTaxCredit ? (
        <Text.SMMedium>
          <Text.SMBold color={colors.pink120}>
            {formatPricePerHour(pricing.member_price_after_tax)}
          </Text.SMBold>{' '}
          {t('.after_tax_credit')}
        </Text.SMMedium>
      ) : null}
    </>
  );
};
