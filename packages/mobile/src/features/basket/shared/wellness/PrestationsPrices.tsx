import { getCategoryTitleWithCount, getTotalPrestationsCount } from '@tolvik/common/catalogue/basketContent';
import { getTitleForCategory } from '@tolvik/common/catalogue/findPrestation';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isMassageReference } from '@tolvik/common/catalogue/universes';
import { formatPrice } from '@tolvik/common/format/prices';
import { formatDuration } from '@tolvik/common/format/quantities';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import type { ProGender } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { AmountLine } from '../lines/AmountLine';
import { Calculation } from '../lines/containers';
import { LinesBelowSeparator } from '../lines/LinesBelowSeparator';
import { ReductionLine } from '../lines/ReductionLine';
import { Surcharges } from '../lines/Surcharges';
import { Category, type ShownCategory } from './Category';
import { Total } from './Total';
import { isTipValid } from './tips';
import { getReductions, getWellnessAmounts } from './wellnessAmounts';

const t = translate('basket');

const Tip = ({ tipAmount }: { tipAmount: number }) => (
  <AmountLine label={t('.tip')} amount={formatPrice(tipAmount)} />
);

/** Only massage customers choose the gender of the pro. */
const getServicesTitle = (count: number, universeReference: string, proGender?: ProGender | null) => {
  const gender = isMassageReference(universeReference) && getPreferredGender(proGender);
  const variant = gender ? (`_massage_${gender}` as const) : '';
  return t(`.services.title${variant}`, { count });
};

export type PrestationsPricesProps = {
  universe: Universe;
  prices: WellnessPrices;
  proGender?: ProGender | null;
  /** In minutes. */
  basketContentDuration: number;
  basketContentWithPrices?: ShownCategory[];
  /** The price of the booking before its prestations are changed. */
  previousTotalPrice?: number;
  /** The customer is a member, or wants to join with this booking. */
  hasMembership: boolean;
};

/** The services of each person, and the total price. */
export function PrestationsPrices({
  universe,
  prices,
  proGender,
  basketContentDuration,
  basketContentWithPrices: categories = [],
  previousTotalPrice,
  hasMembership,
}: PrestationsPricesProps) {
  const { totalPrice, hasAmount } = getWellnessAmounts(prices, hasMembership);
  const reductions = getReductions(prices, hasMembership);
  const hasTip = isTipValid(prices.tipAmount);
  return (
    <Accordion
      icon="basket-filled"
      iconLabel={t('.services.icon_label.basket')}
      title={getServicesTitle(getTotalPrestationsCount(categories), universe.reference, proGender)}
      titlePreview={hasAmount ? formatPrice(totalPrice) : undefined}
      subtitle={
        basketContentDuration > 0 ? <Text.SM>{formatDuration(basketContentDuration)}</Text.SM> : undefined
      }
    >
      {categories.map((category, index) => {
        const title = getTitleForCategory(category.reference, universe);
        const titleWithCount = getCategoryTitleWithCount(index, title, categories);
        return (
          <Category
            // biome-ignore lint/suspicious/noArrayIndexKey: two people may book the same services.
            key={index}
            basketContentItem={category}
            title={titleWithCount}
            universe={universe}
          />
        );
      })}
      <Surcharges
        appointmentSurcharge={prices.appointmentSurcharge}
        appointmentSurchargeReason={prices.appointmentSurchargeReason}
        minPriceSurcharge={prices.minPriceSurcharge}
        universeReference={universe.reference}
      />
      <Calculation>
        {reductions.length > 0 || hasTip ? (
          <LinesBelowSeparator>
            {reductions.map(({ title, label, value }) => (
              <ReductionLine key={title} title={title} label={label} value={value} />
            ))}
            {hasTip ? <Tip tipAmount={prices.tipAmount} /> : null}
          </LinesBelowSeparator>
        ) : null}
        {hasAmount ? (
          <LinesBelowSeparator>
            <Total totalPrice={totalPrice} previousTotalPrice={previousTotalPrice} />
          </LinesBelowSeparator>
        ) : null}
      </Calculation>
    </Accordion>
  );
}
