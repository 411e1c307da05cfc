import { formatCleaningPrice } from '@tolvik/common/bookings/cleaningTexts';
import type { CleaningPrestation, PrestationOption } from '@tolvik/common/catalogue/types';
import { capitalize } from '@tolvik/common/format/capitalize';
import { formatDuration } from '@tolvik/common/format/quantities';
import { getCleaningAmounts } from '@tolvik/common/pricing/basketLines';
import type { CleaningPrices, Promotion } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Accordion } from '@/ui/cards/Accordion';
import { useIsPreviewBelow } from '@/ui/cards/AccordionHeader';
import { Text } from '@/ui/typography/Text';
import { HintText } from '../lines/HintText';
import { Surcharges } from '../lines/Surcharges';
import { Category } from './Category';
import { PricesWithTax } from './PricesWithTax';

const t = translate('basket');

/** Leaves room for the chevron, so that the text lines up with the price above. */
const CHEVRON_SPACE = 27;

const styles = StyleSheet.create({ text: { textAlign: 'right', marginRight: CHEVRON_SPACE } });

const BeforeTaxSubtitle = ({ price }: { price: string }) => (
  <Text style={useIsPreviewBelow() ? undefined : styles.text}>
    {`${t('base.or').trim()} ${price}`}
    <Text.SM>{`\u00a0${t('.cleaning.services.accordion_subtitle')}`}</Text.SM>
  </Text>
);

export type PrestationsPricesProps = {
  cleaningPrestation?: CleaningPrestation;
  cleaningPrestationOptions?: PrestationOption[];
  /** In minutes, once chosen. */
  duration?: number | null;
  hasPets?: boolean | null;
  prices: CleaningPrices;
  promotion?: Promotion | null;
  /** The customer is a member, or wants to join with this booking. */
  hasMembership: boolean;
  /** The amounts are for one session of a regular cleaning. */
  isRecurrent: boolean;
  frequencyText?: string;
  /** The member discount, if it is shown on a line of its own. */
  membershipReduction?: number;
  isOpen?: boolean;
};

/** The chosen cleaning and its price, before and after the tax credit. */
export function PrestationsPrices({
  cleaningPrestation,
  cleaningPrestationOptions,
  duration,
  hasPets,
  prices,
  promotion,
  hasMembership,
  isRecurrent,
  frequencyText,
  membershipReduction,
  isOpen,
}: PrestationsPricesProps) {
  const amounts = getCleaningAmounts(prices, hasMembership);
  const { totalPriceToShow, totalPriceAfterTax, taxAmount = 0 } = amounts;
  const format = (price: number) => formatCleaningPrice({ duration, isRecurrent, price });
  const hasTaxCredit = totalPriceToShow > 0 && taxAmount > 0;
  return (
    <Accordion
      icon="basket-filled"
      iconLabel={t('.services.icon_label.basket')}
      title={capitalize(t('universes.cleaning.title'))}
      titlePreview={cleaningPrestation && format(totalPriceAfterTax)}
      subtitle={
        cleaningPrestation && hasTaxCredit ? (
          <BeforeTaxSubtitle price={format(totalPriceToShow)} />
        ) : undefined
      }
      subtitleVisibility="close"
      isOpen={isOpen}
    >
      {cleaningPrestation ? (
        <>
          <Category
            cleaningPrestation={cleaningPrestation}
            cleaningPrestationOptions={cleaningPrestationOptions}
            formattedDurationInHours={duration ? formatDuration(duration) : undefined}
            hasPets={hasPets}
            frequencyText={frequencyText}
          />
          <Surcharges
            appointmentSurcharge={prices.hourlyPriceSurcharge}
            appointmentSurchargeReason={prices.appointmentSurchargeReason}
            universeReference="cleaning"
          />
          <PricesWithTax
            amounts={amounts}
            duration={duration}
            isRecurrent={isRecurrent}
            promotion={promotion}
            membershipReduction={membershipReduction}
          />
        </>
      ) : (
        <HintText>{t('.cleaning.services.no_services')}</HintText>
      )}
    </Accordion>
  );
}
