/*
 * Lists what is added to the price: a surcharge for the appointment's time, one that raises the
 * basket to the minimum price, or both under one title. Two flags decide which lines appear, and
 * with neither the component renders nothing, not even the title.
 */
import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import type { SurchargeReason } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { AmountLine } from './AmountLine';
import { CategoryLine } from './containers';

const t = translate('basket');

const styles = StyleSheet.create({ line: { marginLeft: 15 } });

type SurchargesProps = {
  /** Per hour, if the universe is priced by the hour. */
  appointmentSurcharge?: number;
  appointmentSurchargeReason?: SurchargeReason;
  minPriceSurcharge?: number;
  universeReference?: string;
};

export function Surcharges({
  appointmentSurcharge = 0,
  appointmentSurchargeReason: reason,
  minPriceSurcharge = 0,
  universeReference,
}: SurchargesProps) {
  // The reason is needed as well as the amount, since it completes the key of the label.
  const isAppointmentSurcharged = appointmentSurcharge > 0 && reason !== undefined;
  const isRaisedToMinimum = minPriceSurcharge > 0;
  if (!isAppointmentSurcharged && !isRaisedToMinimum) return null;

  // Applies to the appointment surcharge: 1000 gives `€10.00/h` for cleaning and `€10.00` for a
  // massage. The minimum price concerns the whole basket, so its surcharge keeps the plain format.
  const formatSurcharge = isHourlyBasedReference(universeReference) ? formatPricePerHour : formatPrice;
  return (
    <CategoryLine>
      <Text.MDBold>
        {t('.surcharge.title', { count: isAppointmentSurcharged && isRaisedToMinimum ? 2 : 1 })}
      </Text.MDBold>
      {isAppointmentSurcharged ? (
        <AmountLine
          label={t(`.appointment_surcharge.${reason}`)}
          amount={formatSurcharge(appointmentSurcharge)}
          style={styles.line}
        />
      ) : null}
      {isRaisedToMinimum ? (
        <AmountLine label={t('.min_price')} amount={formatPrice(minPriceSurcharge)} style={styles.line} />
      ) : null}
    </CategoryLine>
  );
}
