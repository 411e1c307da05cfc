import { renderActivities, renderChildren } from '@tolvik/common/childcare/basketTexts';
import type { BasketActivity, ChildrenCount } from '@tolvik/common/childcare/types';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { formatDuration } from '@tolvik/common/format/quantities';
import type { ChildcarePrices, Promotion } from '@tolvik/common/pricing/types';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ALLOWANCE_CAF } from '@/core/config/links';
import { openWebPage } from '@/integrations/browser/openAddress';
import { TextButton } from '@/ui/buttons/TextButton';
import { Accordion } from '@/ui/cards/Accordion';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import { CategoryLine } from '../../lines/containers';
import { ServiceFeeIncludedText } from '../../lines/ServiceFeeIncludedText';
import { Surcharges } from '../../lines/Surcharges';
import { HourlyCalculationPrices } from './HourlyCalculationPrices';

const t = translate('basket.childcare');

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 5,
    marginTop: 10,
  },
  link: { flexShrink: 1 },
  text: { textAlign: 'right' },
});

const AllowanceInfo = () => (
  <View style={styles.row}>
    <View style={styles.link}>
      <TextButton onPress={() => openWebPage(ALLOWANCE_CAF)} style={styles.text}>
        {t('.allowance_info')}
      </TextButton>
    </View>
    <Icon name="information" size={25} />
  </View>
);

type PrestationsProps = {
  /** The reference of the prestation. */
  prestation: string;
  /** In minutes, once chosen. */
  duration?: number | null;
  prices: ChildcarePrices;
  promotion?: Promotion | null;
  activities: BasketActivity[];
  childrenCount?: ChildrenCount | null;
  /** The promo code section of a new booking. */
  children?: ReactNode;
};

const getTitle = (prestation: string, duration?: number | null) =>
  duration
    ? translateUnchecked('basket.childcare.prestation_with_duration', prestation, {
        duration: formatDuration(duration),
      })
    : translateUnchecked('basket.childcare.prestation', prestation);

/** The activities of one appointment, and its price. */
export function Prestations({
  prestation,
  duration,
  prices,
  promotion,
  activities,
  childrenCount,
  children,
}: PrestationsProps) {
  const { hourlyPrice, hourlyPriceSurcharge, appointmentSurcharge = 0, totalPrice } = prices;
  return (
    <Accordion
      icon="basket-filled"
      title={getTitle(prestation, duration)}
      subtitle={<Text.SM>{formatPricePerHour(hourlyPrice)}</Text.SM>}
      titlePreview={totalPrice === 0 ? undefined : formatPrice(totalPrice)}
    >
      <CategoryLine>
        {childrenCount ? <Text>{renderChildren(childrenCount)}</Text> : null}
        {activities.length > 0 ? <Text>{renderActivities(activities)}</Text> : null}
      </CategoryLine>
      <Surcharges
        appointmentSurcharge={appointmentSurcharge > 0 ? hourlyPriceSurcharge : 0}
        appointmentSurchargeReason={prices.appointmentSurchargeReason}
        universeReference="childcare"
      />
      <HourlyCalculationPrices prices={prices} duration={duration} promotion={promotion} />
      <ServiceFeeIncludedText />
      <AllowanceInfo />
      {children}
    </Accordion>
  );
}
