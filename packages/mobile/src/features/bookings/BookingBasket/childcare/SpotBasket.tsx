import {
  extractAddressFromBooking,
  extractAppointmentFromBooking,
  extractChildcarePrestationFromBooking,
  extractPromotionFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import { Address } from '@/features/basket/shared/Address/Address';
import { Appointment } from '@/features/basket/shared/childcare/spot/Appointment';
import { Prestations } from '@/features/basket/shared/childcare/spot/Prestations';
import { BasketSections } from '@/features/basket/shared/lines/BasketSections';
import { ProChoices } from '@/features/basket/shared/ProChoices/ProChoices';
import { getRequestedPros } from '../getRequestedPros';
import type { PricedChildcareProps } from './priceChildcareBooking';

export function SpotBasket({ booking, prices, children }: PricedChildcareProps) {
  const prestation = extractChildcarePrestationFromBooking(booking);
  const wantedPros = getRequestedPros(booking);
  return (
    <BasketSections footer={children}>
      <Address address={extractAddressFromBooking(booking)} />
      {prestation ? (
        <Prestations
          prestation={prestation}
          duration={booking.duration}
          prices={prices}
          promotion={extractPromotionFromBooking(booking)}
          activities={booking.activities ?? []}
          childrenCount={booking.children_count}
        />
      ) : null}
      <Appointment appointment={extractAppointmentFromBooking(booking)} duration={booking.duration} />
      {wantedPros.length > 0 ? <ProChoices proChoices={wantedPros} /> : null}
    </BasketSections>
  );
}
