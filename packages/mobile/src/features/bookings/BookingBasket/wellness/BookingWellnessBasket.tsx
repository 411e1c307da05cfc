import { getBasketContentDuration } from '@tolvik/common/basket/basketDuration';
import {
  extractAddressFromBooking,
  extractAppointmentFromBooking,
} from '@tolvik/common/basket/extractFromBooking';
import { priceWellnessBooking } from '@tolvik/common/bookings/priceWellnessBooking';
import { formatPrice } from '@tolvik/common/format/prices';
import { memo } from 'react';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { Address } from '@/features/basket/shared/Address/Address';
import { Appointments } from '@/features/basket/shared/appointments/Appointments';
import { BasketSections } from '@/features/basket/shared/lines/BasketSections';
import {
  MembershipCardContainer,
  MembershipCardContentContainer,
} from '@/features/basket/shared/MembershipCard/cardParts';
import { MemberSaving } from '@/features/basket/shared/MembershipCard/wellness/MemberSaving';
import { ProChoices } from '@/features/basket/shared/ProChoices/ProChoices';
import { PrestationsPrices } from '@/features/basket/shared/wellness/PrestationsPrices';
import type { BookedBasketProps } from '../bookedBasketProps';
import { getRequestedPros } from '../getRequestedPros';
import { hasSavedAsMember } from '../hasSavedAsMember';

/** Shows how much the club has saved, in cents. */
const MembershipCard = ({ saving }: { saving: number }) => (
  <MembershipCardContainer>
    <MembershipCardContentContainer>
      <MemberSaving isFilled saving={formatPrice(saving)} />
    </MembershipCardContentContainer>
  </MembershipCardContainer>
);

export const BookingWellnessBasket = memo(function BookingWellnessBasket({
  booking,
  universe,
  children,
}: BookedBasketProps) {
  const config = useAppSelector(getCurrentConfig);
  const prices = priceWellnessBooking(booking, universe, {
    comboPrices: config?.prestations_combo_prices,
    membershipComboPrices: config?.prestations_member_combo_prices,
  });
  const { basketContentWithPrices } = prices;
  const saving = prices.membership.reduction;
  const wantedPros = getRequestedPros(booking);
  return (
    <BasketSections footer={children}>
      {booking.address ? <Address address={extractAddressFromBooking(booking)} /> : null}
      <PrestationsPrices
        universe={universe}
        prices={prices}
        proGender={booking.pro_gender}
        basketContentDuration={getBasketContentDuration(basketContentWithPrices, universe)}
        basketContentWithPrices={basketContentWithPrices}
        hasMembership={booking.has_membership ?? false}
      />
      <Appointments universe={universe} appointment={extractAppointmentFromBooking(booking)} />
      {wantedPros.length > 0 ? <ProChoices proChoices={wantedPros} /> : null}
      {hasSavedAsMember(booking, saving) ? <MembershipCard saving={saving} /> : null}
    </BasketSections>
  );
});
